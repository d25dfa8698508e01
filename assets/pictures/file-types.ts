// Made by `npm run pictures` from artwork/table.ts.
import type { ImageSourcePropType } from "react-native";

const files = {
  "file/doc": require("./file/doc.png"),
  "file/pdf": require("./file/pdf.png"),
  "file/docx": require("./file/docx.png"),
  "file/png": require("./file/png.png"),
  "file/jpg": require("./file/jpg.png"),
  "file/bmp": require("./file/bmp.png"),
  "file/odt": require("./file/odt.png"),
  "file/odp": require("./file/odp.png"),
  "file/ods": require("./file/ods.png"),
  "file/avi": require("./file/avi.png"),
  "file/mov": require("./file/mov.png"),
  "file/mp4": require("./file/mp4.png"),
  "file/ogv": require("./file/ogv.png"),
  "file/pps": require("./file/pps.png"),
  "file/ppsx": require("./file/ppsx.png"),
  "file/ppt": require("./file/ppt.png"),
  "file/pptx": require("./file/pptx.png"),
  "file/rtf": require("./file/rtf.png"),
  "file/swf": require("./file/swf.png"),
  "file/txt": require("./file/txt.png"),
  "file/xls": require("./file/xls.png"),
  "file/xlsx": require("./file/xlsx.png"),
  "file/zip": require("./file/zip.png"),
};

export type PictureName = keyof typeof files;

export const pictures: Record<PictureName, ImageSourcePropType> & Record<string, ImageSourcePropType> = files;
