import { Common } from "@/common";

/** A post's picture in the size that the person chose for all pictures; without an address the neutral one. */
export const pictureSource = (address?: string) =>
  Common.prepareImageSource(address && Common.tools.adjustImageQualitySource(address, Common.imageQuality));
