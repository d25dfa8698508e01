import type { DatePicker } from "./types";

export type { DateRange } from "./types";

/** A dialog with the browser's own field for a time or a day. */
function ask(type: "time" | "date", value: string, limits: { min?: string; max?: string } = {}) {
  const dialog = document.createElement("dialog");
  dialog.innerHTML =
    '<form method="dialog"><input required> <button value="ok">OK</button> <button value="" formnovalidate>✕</button></form>';
  const field = Object.assign(dialog.querySelector("input") as HTMLInputElement, { type, value, ...limits });
  // Here the Escape key only closes the dialog, and doesn't count as the phone's back button.
  dialog.addEventListener("keydown", (event) => event.stopPropagation());
  document.body.append(dialog);
  dialog.showModal();
  return new Promise<string | undefined>((done) => {
    dialog.addEventListener("close", () => {
      dialog.remove();
      done(dialog.returnValue ? field.value : undefined);
    });
  });
}

export const datePicker: DatePicker = {
  pickTime: (start) => ask("time", start),
  pickDay: (start, { earliest, latest } = {}) => ask("date", start, { min: earliest, max: latest }),
};
