import type { ImageSourcePropType } from "react-native";

/** The name of a picture's file. Android accepts no other characters in it. */
export const fileOf = (name: string) => name.toLowerCase().replace(/\W/g, "_");

/** The browser asks the server for a picture. The phone has them all as resources of the app, known by their names. */
const addressOf = (name: string) =>
  process.env.EXPO_OS === "web" ? `/pictures/drawable-mdpi/${fileOf(name)}.png` : fileOf(name);

/** Takes the width and height of files, and the names of the pictures that have this size. */
export const picturesOf = <const Name extends string>(
  sizes: readonly (readonly [width: number, height: number, names: readonly Name[]])[],
) =>
  Object.fromEntries(
    sizes.flatMap(([width, height, names]) =>
      names.map((name) => [name, { uri: addressOf(name), width, height }]),
    ),
  ) as Record<Name, ImageSourcePropType>;
