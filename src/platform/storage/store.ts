import pLimit, { type LimitFunction } from "p-limit";
import type { StoredName } from "./names";
import type { RawStore } from "./types";

export interface Store {
  /** The stored text, or null when there is none or it can't be read: a read never fails. */
  get(key: StoredName): Promise<string | null>;
  set(key: StoredName, value: string): Promise<void>;
  /**
   * Changes the stored text, or removes it if `change` gives null; no other operation comes in between. A text that can't
   * be read isn't changed.
   */
  change(
    key: StoredName,
    change: (value: string | null) => string | null | Promise<string | null>,
  ): Promise<void>;
  remove(key: StoredName): Promise<void>;
}

/** The first character of an entry whose text is stored in parts. No other entry begins with it. */
const IN_PARTS = "\u0001";

/**
 * Runs the operations on one key in the order of their calls, so that a read sees earlier writes even if they weren't
 * awaited. A text that is too long for one entry is stored in parts.
 */
export function orderedStore(raw: RawStore): Store {
  const turns = new Map<string, LimitFunction>();

  function inTurn<T>(key: string, work: () => Promise<T>): Promise<T> {
    const turnsOfKey = turns.get(key) ?? pLimit(1);
    turns.set(key, turnsOfKey);
    return turnsOfKey(work);
  }

  async function partsOf(key: string): Promise<string[]> {
    const entry = await raw.get(key);
    return entry?.startsWith(IN_PARTS) ? entry.slice(1).split(",") : [];
  }

  const removeAll = async (keys: string[]) => {
    for (const key of keys) await raw.remove(key);
  };

  async function read(key: string): Promise<string | null> {
    const entry = await raw.get(key);
    if (!entry?.startsWith(IN_PARTS)) return entry;
    const names = entry.slice(1).split(",");
    const parts = await Promise.all(names.map((name) => raw.get(name)));
    return parts.includes(null) ? null : parts.join("");
  }

  async function write(key: string, value: string) {
    const before = await partsOf(key).catch(() => []);
    const pieces = split(value, raw.longest);
    if (pieces.length === 1) await raw.set(key, value);
    else {
      // The parts get other names than those of the old text, and the entry is written last: if the app is ended
      // meanwhile, the old text is still complete. The next write then replaces the new parts.
      const set = before[0] === `${key}.0.0` ? 1 : 0;
      const names = pieces.map((_, index) => `${key}.${set}.${index}`);
      try {
        for (const [index, piece] of pieces.entries()) await raw.set(names[index] as string, piece);
        await raw.set(key, IN_PARTS + names.join(","));
      } catch (failure) {
        await removeAll(names);
        throw failure;
      }
    }
    await removeAll(before);
  }

  async function erase(key: string) {
    const parts = await partsOf(key).catch(() => []);
    await raw.remove(key);
    await removeAll(parts);
  }

  return {
    get: (key) => inTurn(key, () => read(key).catch(() => null)),
    set: (key, value) => inTurn(key, () => write(key, value)),
    change: (key, change) =>
      inTurn(key, async () => {
        const value = await change(await read(key));
        await (value === null ? erase(key) : write(key, value));
      }),
    remove: (key) => inTurn(key, () => erase(key)),
  };
}

/** Splits a text into pieces of at most so many bytes in UTF-8, never inside a character. */
function split(text: string, longest: number): string[] {
  if (text.length * 3 <= longest) return [text];
  const pieces: string[] = [];
  let piece = "";
  let size = 0;
  for (const character of text) {
    const code = character.codePointAt(0) as number;
    const bytes = code < 0x80 ? 1 : code < 0x800 ? 2 : code < 0x10000 ? 3 : 4;
    if (size + bytes > longest) {
      pieces.push(piece);
      piece = "";
      size = 0;
    }
    piece += character;
    size += bytes;
  }
  return [...pieces, piece];
}
