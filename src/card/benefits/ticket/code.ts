/** The code of the tickets is pulled up: an inspector may be reading it. */
let isUp = false;
let waiting: (() => void)[] = [];

export function setCodeUp(now: boolean) {
  isUp = now;
  if (isUp) return;
  for (const goOn of waiting) goOn();
  waiting = [];
}

/** Ends when no code is up. Whatever would replace the screen waits for this first. */
export const codeFolded = async () => {
  if (isUp) await new Promise<void>((goOn) => waiting.push(goOn));
};
