export interface Photo {
  /** The picture's file. */
  uri: string;
  width: number;
  height: number;
}

export interface PhotoRequest {
  /** The person cuts the photo to these proportions, and it comes in this size; else they cut it as they like. */
  width?: number;
  height?: number;
  loadingLabelText?: string;
  cropperChooseText?: string;
  cropperCancelText?: string;
}

/** Where photos come from. Both ways fail when the person changes their mind. */
export interface Photos {
  /** Asks the person if need be. */
  mayUseCamera(): Promise<boolean>;
  /** Older phones keep all photos behind a permission of their own. Asks the person if need be. */
  mayUsePhotos(): Promise<boolean>;
  camera(request: PhotoRequest): Promise<Photo>;
  library(request: PhotoRequest): Promise<Photo>;
}
