// Made by `npm run pictures` from artwork/table.ts.
import type { ImageSourcePropType } from "react-native";

/** Each is looked up when it is first drawn: a start needs few of them. */
const files = {
  get "file/doc"() {
    return require("./file/doc.png");
  },
  get "file/pdf"() {
    return require("./file/pdf.png");
  },
  get "file/docx"() {
    return require("./file/docx.png");
  },
  get "file/png"() {
    return require("./file/png.png");
  },
  get "file/jpg"() {
    return require("./file/jpg.png");
  },
  get "file/bmp"() {
    return require("./file/bmp.png");
  },
  get "file/odt"() {
    return require("./file/odt.png");
  },
  get "file/odp"() {
    return require("./file/odp.png");
  },
  get "file/ods"() {
    return require("./file/ods.png");
  },
  get "file/avi"() {
    return require("./file/avi.png");
  },
  get "file/mov"() {
    return require("./file/mov.png");
  },
  get "file/mp4"() {
    return require("./file/mp4.png");
  },
  get "file/ogv"() {
    return require("./file/ogv.png");
  },
  get "file/pps"() {
    return require("./file/pps.png");
  },
  get "file/ppsx"() {
    return require("./file/ppsx.png");
  },
  get "file/ppt"() {
    return require("./file/ppt.png");
  },
  get "file/pptx"() {
    return require("./file/pptx.png");
  },
  get "file/rtf"() {
    return require("./file/rtf.png");
  },
  get "file/swf"() {
    return require("./file/swf.png");
  },
  get "file/txt"() {
    return require("./file/txt.png");
  },
  get "file/xls"() {
    return require("./file/xls.png");
  },
  get "file/xlsx"() {
    return require("./file/xlsx.png");
  },
  get "file/zip"() {
    return require("./file/zip.png");
  },
};

export type PictureName = keyof typeof files;

export const pictures: Record<PictureName, ImageSourcePropType> & Record<string, ImageSourcePropType> = files;
