export interface Position {
  coords: { latitude: number; longitude: number; accuracy: number | null };
  timestamp: number;
}

/** Milliseconds. */
type Age = number;

export interface LocationService {
  /** Has the system ask for the location service when it is off; fails when the person leaves it so. */
  switchOn(): Promise<"already-enabled" | "enabled">;
  askPermission(): Promise<boolean>;
  /** One position; above 0 the age allows one that is already known. It may never come. */
  locate(maximumAge: Age): Promise<Position>;
  /** Tells of every metre that the person moves, until the function it gives is called. */
  watch(
    maximumAge: Age,
    onPosition: (position: Position) => void,
    onError: (error: unknown) => void,
  ): () => void;
}
