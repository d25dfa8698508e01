/** Whether the code of a ticket is pulled up, so an inspector may be reading it. */
let isUp = false;
let waiting: (() => void)[] = [];

export function setCodeUp(now: boolean) {
  isUp = now;
  if (isUp) return;
  for (const goOn of waiting) goOn();
  waiting = [];
}

/** Resolves when no code is pulled up. What would replace the screen waits for it. */
export const whenCodeIsFolded = async () => {
  if (isUp) await new Promise<void>((goOn) => waiting.push(goOn));
};
