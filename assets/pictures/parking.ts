// Made by `npm run pictures` from artwork/table.ts.
import type { ImageSourcePropType } from "react-native";
import { picturesOf } from "./files";

/**
 * Each group puts two numbers in front of the names that share them. The numbering differs by
 * word: "free" runs from 1 to 10, "chosen" from 0 to 10, and "taken" has 0 alone, so
 * "parking/free-0" is not listed.
 */
const all = picturesOf([
  [
    45,
    50,
    [
      "parking/free-1",
      "parking/free-2",
      "parking/free-3",
      "parking/free-4",
      "parking/free-5",
      "parking/free-6",
      "parking/free-7",
      "parking/free-8",
      "parking/free-9",
      "parking/free-10",
      "parking/taken-0",
      "parking/chosen-0",
      "parking/chosen-1",
      "parking/chosen-2",
      "parking/chosen-3",
      "parking/chosen-4",
      "parking/chosen-5",
      "parking/chosen-6",
      "parking/chosen-7",
      "parking/chosen-8",
      "parking/chosen-9",
      "parking/chosen-10",
    ],
  ],
  [45, 45, ["parking/arrow"]],
  [26, 26, ["parking/space-free", "parking/space-taken"]],
]);

/**
 * The names come from the key type that picturesOf returns, so they are only as exact as its
 * signature makes them.
 */
export type PictureName = keyof typeof all;

/**
 * The string half admits names built at run time, which the compiler then does not compare with
 * the list.
 */
export const pictures: Record<PictureName, ImageSourcePropType> & Record<string, ImageSourcePropType> = all;
