export interface Position {
  coords: { latitude: number; longitude: number; accuracy: number | null };
  timestamp: number;
}

/** Milliseconds. */
type Age = number;

export interface LocationService {
  /** Asks the user to turn the location service on if it is off; throws if it stays off. */
  switchOn(): Promise<"already-enabled" | "enabled">;
  askPermission(): Promise<boolean>;
  /** Finds the position. With an age above 0, a known position may be used. May never resolve. */
  locate(maximumAge: Age): Promise<Position>;
  /** Reports each change of position by a metre, until the returned function is called. */
  watch(
    maximumAge: Age,
    onPosition: (position: Position) => void,
    onError: (error: unknown) => void,
  ): () => void;
}
