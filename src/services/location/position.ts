import { addDebugText, Common } from "@/common";
import { locationService, type Position } from "@/platform/location";

/**
 * How old a position may be, in milliseconds: for a single request, and while watching. Developers can change both in
 * `Common`.
 */
export const GPSSingleAge = 30_000;
export const GPSWatchAge = 2000;

/** For so many milliseconds, a position that was found says where the user is. */
export const POSITION_LASTS = 5 * 60_000;

const TIME_OUT = 20_000;

/** Goes to the hidden debug view, and with `hooks.transportGPStest` to the console too. */
function note(line: string) {
  addDebugText(line);
  if (Common.hooks.transportGPStest) console.log(line);
}

/**
 * The user's position, or false when the phone can't find it in time. With a `maximumAge` above 0 a known position is
 * allowed; if that fails, a fresh one is tried. `tag` names the caller in the debug notes.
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

/** Reports each new position until the returned function is called. */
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
