import type { PickedDocument } from "@/services/api/pit";
import type { Id } from "@/services/values";

export interface PitAttachment extends PickedDocument {
  size: number;
}

/** What has been entered in the form so far. */
export interface Entered {
  way: readonly ("method" | "evidence" | "point")[];
  method: "online" | "offline" | undefined;
  isByNumber: boolean;
  upo: string;
  files: readonly PitAttachment[];
  /** Where the documents will be shown. */
  point: Id | undefined;
  isAgreed: boolean;
}

export const MOST_FILES = 10;
const MOST_BYTES = 14 * 1024 * 1024;
export const REFERENCE_LENGTH = 32;

/** The number is often copied with spaces or dashes between its groups. */
export const cleanReference = (text: string) => text.replace(/[^\da-z]/gi, "");

/** Adds a file, unless it is there already. `undefined` if the files would be too large together. */
export function withDocument(files: readonly PitAttachment[], file: PitAttachment) {
  if (files.some(({ name, size }) => name === file.name && size === file.size)) return files;
  const size = files.reduce((sum, one) => sum + one.size, file.size);
  return size > MOST_BYTES ? undefined : [...files, file];
}

export const megabytes = (size: number) => `${Math.round((size / 1024 / 1024) * 10) / 10} MB`;
