/*
 * Lets React Native's `Image` do the tinting, fits the whole picture into its box and hides it
 * from screen readers.
 */
import { Image } from "react-native";
import type { TintedPictureProps } from "./types";

export const TintedPicture = (props: TintedPictureProps) => (
  <Image {...props} resizeMode="contain" aria-hidden />
);
