import { type Permission, PermissionsAndroid, Platform } from "react-native";
import picker, { type Image, type Options } from "react-native-image-crop-picker";
import type { Photo, PhotoRequest, Photos } from "./types";

export type { Photo };

const optionsFor = (request: PhotoRequest): Options => ({
  ...request,
  mediaType: "photo",
  cropping: true,
  freeStyleCropEnabled: !request.width,
});

const photoOf = ({ path, width, height }: Image): Photo => ({ uri: path, width, height });

const may = async (permission: Permission) =>
  (await PermissionsAndroid.request(permission)) === PermissionsAndroid.RESULTS.GRANTED;

const ANDROID_10 = 29;

export const photos: Photos = {
  mayUseCamera: () => may("android.permission.CAMERA"),
  mayUsePhotos: async () =>
    Number(Platform.Version) > ANDROID_10 || may("android.permission.WRITE_EXTERNAL_STORAGE"),
  camera: async (request) => photoOf(await picker.openCamera(optionsFor(request))),
  library: async (request) => photoOf(await picker.openPicker(optionsFor(request))),
};
