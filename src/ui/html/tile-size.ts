import { Common } from "@/common";

/** A large picture or a frame, sixteen by nine; a bit smaller within a bulleted list. */
export function tileSize({ inul }: Record<string, string>) {
  const width = Common.scaleWidth - 60;
  const height = Math.floor((9 * Common.scaleWidth) / 16);
  return Number(inul) > 0 ? { width: width - 20, height: height - 15 } : { width, height };
}
