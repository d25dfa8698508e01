// Made by `npm run pictures` from artwork/table.ts.
import type { ImageSourcePropType } from "react-native";

const files = {
  "parking/free-1": require("./parking/free-1.png"),
  "parking/free-2": require("./parking/free-2.png"),
  "parking/free-3": require("./parking/free-3.png"),
  "parking/free-4": require("./parking/free-4.png"),
  "parking/free-5": require("./parking/free-5.png"),
  "parking/free-6": require("./parking/free-6.png"),
  "parking/free-7": require("./parking/free-7.png"),
  "parking/free-8": require("./parking/free-8.png"),
  "parking/free-9": require("./parking/free-9.png"),
  "parking/free-10": require("./parking/free-10.png"),
  "parking/taken-0": require("./parking/taken-0.png"),
  "parking/chosen-0": require("./parking/chosen-0.png"),
  "parking/chosen-1": require("./parking/chosen-1.png"),
  "parking/chosen-2": require("./parking/chosen-2.png"),
  "parking/chosen-3": require("./parking/chosen-3.png"),
  "parking/chosen-4": require("./parking/chosen-4.png"),
  "parking/chosen-5": require("./parking/chosen-5.png"),
  "parking/chosen-6": require("./parking/chosen-6.png"),
  "parking/chosen-7": require("./parking/chosen-7.png"),
  "parking/chosen-8": require("./parking/chosen-8.png"),
  "parking/chosen-9": require("./parking/chosen-9.png"),
  "parking/chosen-10": require("./parking/chosen-10.png"),
  "parking/space-free": require("./parking/space-free.png"),
  "parking/space-taken": require("./parking/space-taken.png"),
};

export type PictureName = keyof typeof files;

export const pictures: Record<PictureName, ImageSourcePropType> & Record<string, ImageSourcePropType> = files;
