/** A store as the platform offers it. */
export interface RawStore {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
  /** The longest value in bytes that one entry takes for sure. */
  longest: number;
}
