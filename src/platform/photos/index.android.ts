/*
 * Takes or chooses a photo with the crop picker, and asks Android for the permissions.
 */
import { type Permission, PermissionsAndroid, Platform } from "react-native";
import picker, { type Image, type Options } from "react-native-image-crop-picker";
import type { Photo, PhotoRequest, Photos } from "./types";

export type { Photo };

/**
 * With a width the proportions are fixed; without one the user crops freely.
 */
const optionsFor = (request: PhotoRequest): Options => ({
  ...request,
  mediaType: "photo",
  cropping: true,
  freeStyleCropEnabled: !request.width,
});

/**
 * The picker rejects when the user cancels. That becomes undefined, while other failures reach the
 * caller.
 */
async function picked(picking: Promise<Image>): Promise<Photo | undefined> {
  try {
    const { path, width, height } = await picking;
    return { uri: path, width, height };
  } catch (problem) {
    if ((problem as { code?: string }).code !== "E_PICKER_CANCELLED") throw problem;
  }
}

const may = async (permission: Permission) =>
  (await PermissionsAndroid.request(permission)) === PermissionsAndroid.RESULTS.GRANTED;

const ANDROID_10 = 29;

export const photos: Photos = {
  mayUseCamera: () => may("android.permission.CAMERA"),
  // The version is an API level: above 29 the answer is true without asking.
  mayUsePhotos: async () =>
    Number(Platform.Version) > ANDROID_10 || may("android.permission.WRITE_EXTERNAL_STORAGE"),
  camera: (request) => picked(picker.openCamera(optionsFor(request))),
  library: (request) => picked(picker.openPicker(optionsFor(request))),
};
