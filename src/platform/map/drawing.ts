import { layOut } from "./look";
import type { MapMarker, MarkerPicture } from "./types";

/** A marker as one picture: the map library draws thousands of them, where page elements would crawl. */
interface Drawing {
  /** From the top left corner; the picture is turned about this point. */
  anchor: [x: number, y: number];
  width: number;
  height: number;
  /** Degrees by which the pictures are turned within the drawing. */
  turned: number;
  parts: {
    uri: string;
    box: [left: number, top: number, width: number, height: number];
    upright?: boolean;
  }[];
  tag?: string;
}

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
  const parts = look.placed.map(({ picture, left, top, width, height }) => ({
    uri: sourceOf(picture).uri ?? "",
    box: [left, top, width, height] as [number, number, number, number],
    ...(picture.upright && { upright: true }),
  }));
  const { width, height, anchor } = look;
  const turned = pictures.some(({ upright }) => upright) ? Math.round(marker.rotation ?? 0) : 0;
  if (!turned) return { anchor: [anchor.x, anchor.y], width, height, turned, parts, tag: marker.tag };
  // Turned within the drawing, which then has to hold the farthest corner on every side.
  const reach = Math.ceil(
    Math.hypot(Math.max(anchor.x, width - anchor.x), Math.max(anchor.y, height - anchor.y)),
  );
  return {
    anchor: [reach, reach],
    width: 2 * reach,
    height: 2 * reach,
    turned,
    parts: parts.map((part) => {
      const [left, top, ...size] = part.box;
      return { ...part, box: [left + reach - anchor.x, top + reach - anchor.y, ...size] };
    }),
  };
}

const pictures = new Map<string, Promise<HTMLImageElement | undefined>>();

function load(uri: string) {
  let picture = pictures.get(uri);
  if (!picture) {
    const image = new Image();
    image.crossOrigin = "anonymous";
    image.src = uri;
    picture = image.decode().then(
      () => image,
      () => {
        pictures.delete(uri);
        return undefined;
      },
    );
    pictures.set(uri, picture);
  }
  return picture;
}

const TAG = { left: 40, height: 26, font: "bold 14px overpassbold, Overpass, sans-serif" };
const SHARPNESS = 2;

function turn(context: CanvasRenderingContext2D, [x, y]: [number, number], degrees: number) {
  context.translate(x, y);
  context.rotate((degrees * Math.PI) / 180);
  context.translate(-x, -y);
}

/** The drawing's pixels. A picture that can't be loaded is left out. */
export async function draw({ anchor, width, height, turned, parts, tag }: Drawing) {
  const loaded = await Promise.all(parts.map(({ uri }) => load(uri)));
  const canvas = document.createElement("canvas");
  const context = canvas.getContext("2d") as CanvasRenderingContext2D;
  context.font = TAG.font;
  const tagWidth = tag ? context.measureText(tag).width + 16 : 0;
  canvas.width = Math.max(1, Math.ceil(SHARPNESS * Math.max(width, tag ? TAG.left + tagWidth + 1 : 0)));
  canvas.height = Math.max(1, Math.ceil(SHARPNESS * height));
  context.scale(SHARPNESS, SHARPNESS);
  parts.forEach(({ box: [left, top, w, h], upright }, i) => {
    const picture = loaded[i];
    if (!picture) return;
    context.save();
    turn(context, anchor, turned);
    if (upright) turn(context, [left + w / 2, top + h / 2], -turned);
    context.drawImage(picture, left, top, w, h);
    context.restore();
  });
  if (tag) {
    const top = (height - TAG.height) / 2;
    context.font = TAG.font;
    context.fillStyle = "#2e4055";
    context.strokeStyle = "#ffffff";
    context.beginPath();
    context.roundRect(TAG.left + 0.5, top + 0.5, tagWidth - 1, TAG.height - 1, 6);
    context.fill();
    context.stroke();
    context.fillStyle = "#ffffff";
    context.textBaseline = "middle";
    context.fillText(tag, TAG.left + 8, top + TAG.height / 2 + 1);
  }
  return { pixels: context.getImageData(0, 0, canvas.width, canvas.height), pixelRatio: SHARPNESS };
}
