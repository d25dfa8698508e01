import * as Speech from "expo-speech";

/** Counts what was begun and what was stopped. */
let turn = 0;

/** A phone needs some seconds to find its voice, and may have none. */
const PATIENCE = 10_000;

/** Reads a text aloud. `onEnd` is told of the end, whatever has brought it. */
export function speak(text: string, language: string, onEnd: () => void) {
  turn += 1;
  const own = turn;
  const silence = setTimeout(() => {
    if (own === turn) stopSpeaking();
    onEnd();
  }, PATIENCE);
  const onStart = () => {
    clearTimeout(silence);
    // What is stopped before it begins, begins all the same.
    if (own !== turn) Speech.stop();
  };
  const end = () => {
    clearTimeout(silence);
    onEnd();
  };
  Speech.speak(text, { language, onStart, onDone: end, onStopped: end, onError: end });
}

export const stopSpeaking = () => {
  turn += 1;
  Speech.stop();
};
