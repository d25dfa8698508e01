import { PermissionsAndroid } from "react-native";
import picker, { type Image, type Options } from "react-native-image-crop-picker";
import type { Photo, PhotoRequest, Photos } from "./types";

export type { Photo, PhotoRequest };

const optionsFor = (request: PhotoRequest): Options => ({ ...request, mediaType: "photo", cropping: true });

const photoOf = ({ path, width, height }: Image): Photo => ({ uri: path, width, height });

export const photos: Photos = {
  mayUseCamera: async () =>
    (await PermissionsAndroid.request("android.permission.CAMERA")) === PermissionsAndroid.RESULTS.GRANTED,
  camera: async (request) => photoOf(await picker.openCamera(optionsFor(request))),
  library: async (request) => photoOf(await picker.openPicker(optionsFor(request))),
};
