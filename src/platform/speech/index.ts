import * as Speech from "expo-speech";

/** Counts the calls of `speak` and `stopSpeaking`. */
let turn = 0;

/** In milliseconds. A phone needs some seconds to load its voice, and may have none. */
const PATIENCE = 10_000;

/** Reads a text aloud. `onEnd` is called at the end, whether it was finished, stopped or failed. */
export function speak(text: string, language: string, onEnd: () => void) {
  turn += 1;
  const own = turn;
  const silence = setTimeout(() => {
    if (own === turn) stopSpeaking();
    onEnd();
  }, PATIENCE);
  const onStart = () => {
    clearTimeout(silence);
    // A text that was stopped before its beginning still begins, so it is stopped now.
    if (own !== turn) Speech.stop();
  };
  const end = () => {
    clearTimeout(silence);
    onEnd();
  };
  Speech.speak(text, { language, onStart, onDone: end, onStopped: end, onError: end });
}

export const stopSpeaking = () => {
  // Android would load its voice, only to stop it.
  if (turn === 0) return;
  turn += 1;
  Speech.stop();
};
