import * as Speech from "expo-speech";

/** Counts the calls of `speak` and `stopSpeaking`. */
let turn = 0;

/** In milliseconds. A phone needs some seconds to load its voice, and may have none. */
const PATIENCE = 10_000;

/** At most 3000 characters each, since phones refuse much longer texts; up to the end of a sentence, or at least of a word. */
const piecesOf = (text: string) =>
  text.match(/.{1,3000}$|.{1,2999}[.!?](?=\s)|.{1,3000}(?=\s)|.{1,3000}/g) ?? [];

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
  const say = ([piece = "", ...rest]: string[]) => {
    const onDone = () => (rest.length > 0 && own === turn ? say(rest) : end());
    Speech.speak(piece, { language, onStart, onDone, onStopped: end, onError: end });
  };
  say(piecesOf(text));
}

export const stopSpeaking = () => {
  // Android would load its voice, only to stop it.
  if (turn === 0) return;
  turn += 1;
  Speech.stop();
};
