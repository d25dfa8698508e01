export interface Photo {
  /** The picture's file. */
  uri: string;
  width: number;
  height: number;
}

export interface PhotoRequest {
  /**
   * The user crops the photo to these proportions, and it is scaled to this size. Without a size, it is cropped freely.
   */
  width?: number;
  height?: number;
  loadingLabelText?: string;
  cropperChooseText?: string;
  cropperCancelText?: string;
}

/** `camera` and `library` give nothing when the user cancels, and throw when the photo can't be read. */
export interface Photos {
  /** Asks the user for permission if need be. */
  mayUseCamera(): Promise<boolean>;
  /** Older phones need a permission for photos. Asks the user if need be. */
  mayUsePhotos(): Promise<boolean>;
  camera(request: PhotoRequest): Promise<Photo | undefined>;
  library(request: PhotoRequest): Promise<Photo | undefined>;
}
