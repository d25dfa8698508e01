// Made by `npm run pictures` from artwork/table.ts.
import type { ImageSourcePropType } from "react-native";

/** Each is looked up when it is first drawn: a start needs few of them. */
const files = {
  get "parking/free-1"() {
    return require("./parking/free-1.png");
  },
  get "parking/free-2"() {
    return require("./parking/free-2.png");
  },
  get "parking/free-3"() {
    return require("./parking/free-3.png");
  },
  get "parking/free-4"() {
    return require("./parking/free-4.png");
  },
  get "parking/free-5"() {
    return require("./parking/free-5.png");
  },
  get "parking/free-6"() {
    return require("./parking/free-6.png");
  },
  get "parking/free-7"() {
    return require("./parking/free-7.png");
  },
  get "parking/free-8"() {
    return require("./parking/free-8.png");
  },
  get "parking/free-9"() {
    return require("./parking/free-9.png");
  },
  get "parking/free-10"() {
    return require("./parking/free-10.png");
  },
  get "parking/taken-0"() {
    return require("./parking/taken-0.png");
  },
  get "parking/chosen-0"() {
    return require("./parking/chosen-0.png");
  },
  get "parking/chosen-1"() {
    return require("./parking/chosen-1.png");
  },
  get "parking/chosen-2"() {
    return require("./parking/chosen-2.png");
  },
  get "parking/chosen-3"() {
    return require("./parking/chosen-3.png");
  },
  get "parking/chosen-4"() {
    return require("./parking/chosen-4.png");
  },
  get "parking/chosen-5"() {
    return require("./parking/chosen-5.png");
  },
  get "parking/chosen-6"() {
    return require("./parking/chosen-6.png");
  },
  get "parking/chosen-7"() {
    return require("./parking/chosen-7.png");
  },
  get "parking/chosen-8"() {
    return require("./parking/chosen-8.png");
  },
  get "parking/chosen-9"() {
    return require("./parking/chosen-9.png");
  },
  get "parking/chosen-10"() {
    return require("./parking/chosen-10.png");
  },
  get "parking/arrow"() {
    return require("./parking/arrow.png");
  },
  get "parking/space-free"() {
    return require("./parking/space-free.png");
  },
  get "parking/space-taken"() {
    return require("./parking/space-taken.png");
  },
};

export type PictureName = keyof typeof files;

export const pictures: Record<PictureName, ImageSourcePropType> & Record<string, ImageSourcePropType> = files;
