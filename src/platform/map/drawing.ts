/*
 * Turns a marker into a single picture in two steps. `drawingOf` only calculates: it has the
 * pictures laid out, then works out the size, the anchor and the box of each part. `draw` loads
 * the pictures and paints them and the tag on a canvas, and returns its pixels. Between the two, a
 * drawing is plain data that survives being written as JSON, and the map relies on this for its
 * image names.
 */
import { layOut } from "./look";
import type { MapMarker, MarkerPicture } from "./types";

/**
 * A marker as one picture: the map library can draw thousands of them, which would be slow as page elements. Its foot
 * or its centre is on the coordinate; for another anchor, empty space is added until that point is the centre.
 */
export interface Drawing {
  width: number;
  height: number;
  anchor: "bottom" | "center";
  /** The visible part; the rest is empty. */
  face: Box;
  /**
   * In the order of painting: later parts cover earlier ones.
   */
  parts: { uri: string; box: Box }[];
  tag?: string;
}

type Box = [left: number, top: number, width: number, height: number];

interface Source {
  uri?: string;
  width?: number;
  height?: number;
}

const sourceOf = ({ source }: MarkerPicture) => source as Source;

const PIN = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" width="28" height="40" viewBox="0 0 28 40"><path d="M14 39C12 30 1 25 1 14a13 13 0 0 1 26 0c0 11-11 16-13 25z" fill="#ea4335" stroke="#b3261e"/><circle cx="14" cy="14" r="5" fill="#7a1710"/></svg>',
)}`;
const plainPin: MarkerPicture[] = [{ source: { uri: PIN }, width: 28, height: 40 }];

export function drawingOf(marker: MapMarker): Drawing {
  const pictures = marker.pictures?.length ? marker.pictures : plainPin;
  const look = layOut({ ...marker, pictures }, (picture) => {
    const { width = 0, height = 0 } = sourceOf(picture);
    return { width, height };
  });
  const { width, height, anchor } = look;
  // The distance from the anchor to the farther edge, each way. For a face of 40 by 50 with the
  // anchor at (10, 50), these are 30 and 50: the drawing is 60 by 100, and the face starts 20 from
  // its left.
  const half = { x: Math.max(anchor.x, width - anchor.x), y: Math.max(anchor.y, height - anchor.y) };
  // The middle of the bottom edge needs no empty space, as the map can hold a picture there
  // itself.
  const onFoot = anchor.x === width / 2 && anchor.y === height;
  const [left, top] = [half.x - anchor.x, onFoot ? 0 : half.y - anchor.y];
  return {
    width: 2 * half.x,
    height: onFoot ? height : 2 * half.y,
    anchor: onFoot ? "bottom" : "center",
    face: [left, top, width, height],
    parts: look.placed.map(({ picture, ...box }) => ({
      uri: sourceOf(picture).uri ?? "",
      box: [left + box.left, top + box.top, box.width, box.height],
    })),
    tag: marker.tag,
  };
}

/**
 * Keeps promises, not finished images, so that markers drawn at the same time share one download.
 */
const pictures = new Map<string, Promise<HTMLImageElement | undefined>>();

function load(uri: string) {
  let picture = pictures.get(uri);
  if (!picture) {
    const image = new Image();
    // Without this, a picture from another origin would taint the canvas, and reading its pixels
    // would throw.
    image.crossOrigin = "anonymous";
    image.src = uri;
    picture = image.decode().then(
      () => image,
      () => {
        // Forgets the failure, so that the next drawing tries again.
        pictures.delete(uri);
        return undefined;
      },
    );
    pictures.set(uri, picture);
  }
  return picture;
}

/**
 * In map pixels; `left` counts from the left edge of the face.
 */
const TAG = { left: 40, height: 26, font: "bold 14px overpassbold, Overpass, sans-serif" };
/**
 * Canvas pixels for each map pixel, so that pictures stay sharp on dense screens.
 */
const SHARPNESS = 2;

/** Draws the pixels. A picture that can't be loaded is left out. */
export async function draw({ width, height, face, parts, tag }: Drawing) {
  const loaded = await Promise.all(parts.map(({ uri }) => load(uri)));
  const canvas = document.createElement("canvas");
  const context = canvas.getContext("2d") as CanvasRenderingContext2D;
  context.font = TAG.font;
  // Leaves 8 pixels on each side of the text. A text of 30 makes a tag of 46; with a face at 0 and
  // a width of 40, it ends at 86, so 47 pixels are added on each side, one of them to spare.
  const tagWidth = tag ? context.measureText(tag).width + 16 : 0;
  // Added on both sides, so that the centre stays in place.
  const more = Math.max(0, tag ? face[0] + TAG.left + tagWidth + 1 - width : 0);
  // At least 1, because reading the pixels of an empty canvas throws.
  canvas.width = Math.max(1, Math.ceil(SHARPNESS * (width + 2 * more)));
  canvas.height = Math.max(1, Math.ceil(SHARPNESS * height));
  context.scale(SHARPNESS, SHARPNESS);
  context.translate(more, 0);
  parts.forEach(({ box }, i) => {
    const picture = loaded[i];
    if (picture) context.drawImage(picture, ...box);
  });
  if (tag) writeTag(context, tag, face[0] + TAG.left, face[1] + (face[3] - TAG.height) / 2, tagWidth);
  return { pixels: context.getImageData(0, 0, canvas.width, canvas.height), pixelRatio: SHARPNESS };
}

function writeTag(context: CanvasRenderingContext2D, tag: string, left: number, top: number, width: number) {
  // Set again, because giving the canvas its size has reset the context since the text was
  // measured.
  context.font = TAG.font;
  context.fillStyle = "#2e4055";
  context.strokeStyle = "#ffffff";
  context.beginPath();
  // The outline is painted half inside and half outside its path, so the path is moved in by half
  // a pixel to keep it within the tag.
  context.roundRect(left + 0.5, top + 0.5, width - 1, TAG.height - 1, 6);
  context.fill();
  context.stroke();
  context.fillStyle = "#ffffff";
  context.textBaseline = "middle";
  context.fillText(tag, left + 8, top + TAG.height / 2 + 1);
}
