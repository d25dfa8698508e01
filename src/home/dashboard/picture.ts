import { pictures } from "@assets/pictures";
import { Common } from "@/common";

/** A post's picture in the size that the person chose for all pictures; without an address the neutral one. */
export const pictureSource = (address?: string) =>
  address
    ? Common.tools.adjustImageQualitySource(address, Common.imageQuality)
    : pictures["placeholder/event"];
