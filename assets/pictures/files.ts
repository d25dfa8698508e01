import type { ImageSourcePropType } from "react-native";

/** The name of a picture's file. Android accepts no other characters in it. */
export const fileOf = (name: string) => name.toLowerCase().replace(/\W/g, "_");

/** The browser asks the server for a picture. The phone has them all as resources of the app, known by their names. */
const addressOf = (name: string) =>
  process.env.EXPO_OS === "web" ? `/pictures/drawable-mdpi/${fileOf(name)}.png` : fileOf(name);

/** Takes the width and height of files, and the names of the pictures that have this size. */
export function picturesOf<const Name extends string>(
  sizes: readonly (readonly [width: number, height: number, names: readonly Name[]])[],
) {
  const pictures: Record<string, ImageSourcePropType> = {};
  for (const [width, height, names] of sizes)
    for (const name of names) pictures[name] = { uri: addressOf(name), width, height };
  return pictures as Record<Name, ImageSourcePropType>;
}
