/** The code of the tickets is pulled up, and an inspector may be reading it. */
let isUp = false;
let waiting: (() => void)[] = [];

export function setCodeUp(now: boolean) {
  isUp = now;
  if (isUp) return;
  for (const goOn of waiting) goOn();
  waiting = [];
}

/** For what would take the code's place: it waits until the person has folded it. */
export const codeFolded = async () => {
  if (isUp) await new Promise<void>((goOn) => waiting.push(goOn));
};
