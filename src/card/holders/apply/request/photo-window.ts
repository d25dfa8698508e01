/** The size of the photo that is printed on the card. */
export const printed = { width: 194, height: 222 };

/** The largest window with the proportions of the card's photo, in the middle of a picture. */
export function windowIn({ width, height }: typeof printed) {
  const ratio = printed.width / printed.height;
  const window =
    width / height > ratio ? { width: height * ratio, height } : { width, height: width / ratio };
  return { ...window, originX: (width - window.width) / 2, originY: (height - window.height) / 2 };
}
