// Made by `npm run pictures` from artwork/table.ts.
import type { ImageSourcePropType } from "react-native";
import { picturesOf } from "./files";

/**
 * On the phone "file/doc" gets the address "file_doc". Nothing here goes through `require`, so the
 * size has to be given.
 */
const all = picturesOf([
  [
    108,
    108,
    [
      "file/doc",
      "file/pdf",
      "file/docx",
      "file/png",
      "file/jpg",
      "file/bmp",
      "file/odt",
      "file/odp",
      "file/ods",
      "file/avi",
      "file/mov",
      "file/mp4",
      "file/ogv",
      "file/pps",
      "file/ppsx",
      "file/ppt",
      "file/pptx",
      "file/rtf",
      "file/swf",
      "file/txt",
      "file/xls",
      "file/xlsx",
      "file/zip",
    ],
  ],
]);

export type PictureName = keyof typeof all;

/**
 * The string index lets callers look up a name made at run time; an unknown one gives undefined.
 */
export const pictures: Record<PictureName, ImageSourcePropType> & Record<string, ImageSourcePropType> = all;
