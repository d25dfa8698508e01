/*
 * Gives a browser's answers to the same questions, worked out once when the module loads. The
 * identifier is made at random on the first visit and kept in localStorage; where there is no
 * localStorage, it is empty.
 */
import app from "../../../app.json";
import { phone } from "../phone";
import type { Device } from "./types";

function installationId(): string {
  const known = localStorage.getItem("installation");
  if (known) return known;
  // Eight bytes give 16 hexadecimal digits. The padding writes 5 as 05, so the length stays the
  // same.
  const made = Array.from(crypto.getRandomValues(new Uint8Array(8)), (byte) =>
    byte.toString(16).padStart(2, "0"),
  ).join("");
  localStorage.setItem("installation", made);
  return made;
}

export const device: Device = {
  totalMemory: phone.totalMemory,
  isPhysical: true,
  installationId: typeof localStorage === "undefined" ? "" : installationId(),
  version: app.expo.version,
};
