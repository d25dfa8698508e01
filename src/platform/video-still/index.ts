import type { StillRequest } from "./types";

/** A frame of a video, as a data address. The video's server has to allow other origins to read it. */
export async function videoStill(address: string, { milliseconds, width, quality }: StillRequest) {
  const video = document.createElement("video");
  video.crossOrigin = "anonymous";
  video.muted = true;
  try {
    await happened(video, "loadeddata", () => {
      video.src = address;
    });
    await happened(video, "seeked", () => {
      video.currentTime = milliseconds / 1000;
    });
    const canvas = document.createElement("canvas");
    canvas.width = width;
    canvas.height = (width * video.videoHeight) / video.videoWidth;
    canvas.getContext("2d")?.drawImage(video, 0, 0, canvas.width, canvas.height);
    return canvas.toDataURL("image/jpeg", quality);
  } finally {
    video.removeAttribute("src");
    video.load();
  }
}

function happened(video: HTMLVideoElement, event: string, start: () => void): Promise<void> {
  return new Promise((done, failed) => {
    video.addEventListener(event, () => done(), { once: true });
    video.addEventListener("error", () => failed(video.error), { once: true });
    start();
  });
}
