/** A key-value store of the platform. */
export interface RawStore {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
  /** The longest value that one entry can hold, in bytes. */
  longest: number;
}

/** A file that only the app can read. */
export interface StoredFile {
  /** Gives nothing if there is no such file. */
  read(): Promise<Uint8Array | undefined>;
  write(content: Uint8Array): Promise<void>;
  remove(): Promise<void>;
}
