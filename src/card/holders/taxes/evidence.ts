import type { PickedDocument } from "@/services/api/pit";
import type { Id } from "@/services/values";

/** A document or a photo that proves something. */
export interface PitAttachment extends PickedDocument {
  size: number;
}

/** What the person has chosen and entered so far. */
export interface Entered {
  way: readonly ("method" | "evidence" | "point")[];
  method: "online" | "offline" | undefined;
  isByNumber: boolean;
  upo: string;
  files: readonly PitAttachment[];
  /** Where she will show her documents. */
  point: Id | undefined;
  isAgreed: boolean;
}

export const MOST_FILES = 10;
const MOST_BYTES = 14 * 1024 * 1024;
export const REFERENCE_LENGTH = 32;

/** People copy the number from where it stands in groups. */
export const cleanReference = (text: string) => text.replace(/[^\da-z]/gi, "");

/** The files with another one, which may be there already; nothing when together they are too large. */
export function withDocument(files: readonly PitAttachment[], file: PitAttachment) {
  if (files.some(({ name, size }) => name === file.name && size === file.size)) return files;
  const size = files.reduce((sum, one) => sum + one.size, file.size);
  return size > MOST_BYTES ? undefined : [...files, file];
}

export const megabytes = (size: number) => `${Math.round((size / 1024 / 1024) * 10) / 10} MB`;
