import { addDebugText, Common } from "@/common";
import { locationService, type Position } from "@/platform/location";

/** Milliseconds that a position may be old, asked for once or watched. Developers change those in `Common` while they test. */
export const GPSSingleAge = 30_000;
export const GPSWatchAge = 2000;

const TIME_OUT = 20_000;

/** For the hidden debug view; the console shows it only while a developer tests the location. */
function note(line: string) {
  addDebugText(line);
  if (Common.hooks.transportGPStest) console.log(line);
}

/**
 * Where the person is, or false when the phone can't tell within its time. Above 0, `maximumAge` allows a position that
 * is already known; if that fails, a fresh one is tried. The tag says in the notes who asked.
 */
export async function getCurrentPosition(
  tag: string,
  maximumAge: number,
  onError?: (error: unknown) => void,
): Promise<Position | false> {
  try {
    const position = await inTime(locationService.locate(maximumAge));
    note(`getCurrentPosition ${tag} maximumAge ${maximumAge}: ok, ${JSON.stringify(position)}`);
    return position;
  } catch (error) {
    if (maximumAge > 0) {
      note(`getCurrentPosition ${tag}: maximumAge ${maximumAge} fail, trying without`);
      return getCurrentPosition(tag, 0, onError);
    }
    note(`getCurrentPosition ${tag} error: ${error}`);
    onError?.(error);
    return false;
  }
}

async function inTime(position: Promise<Position>): Promise<Position> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_, fail) => {
    timer = setTimeout(() => fail(new Error("No position in time")), TIME_OUT);
  });
  try {
    return await Promise.race([position, late]);
  } finally {
    clearTimeout(timer);
  }
}

/** Tells of the person's way until the function that it gives is called. */
export const watchPosition = (
  tag: string,
  maximumAge: number,
  onTick: (position: Position) => void,
  onError?: (error: unknown) => void,
) =>
  locationService.watch(
    maximumAge,
    (position) => {
      note(`watchPosition tick ${tag} maximumAge ${maximumAge}: ok, ${JSON.stringify(position)}`);
      onTick(position);
    },
    (error) => {
      note(`watchPosition ${tag} error: ${error}`);
      onError?.(error);
    },
  );
