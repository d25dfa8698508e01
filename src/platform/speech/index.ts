import * as Speech from "expo-speech";

/** Counts what was begun and what was stopped. */
let turn = 0;

/** Reads a text aloud. `onEnd` is told of the end, whatever has brought it. */
export function speak(text: string, language: string, onEnd: () => void) {
  turn += 1;
  const own = turn;
  // A phone needs some seconds to find its voice. What is stopped meanwhile begins all the same.
  const onStart = () => {
    if (own !== turn) Speech.stop();
  };
  Speech.speak(text, { language, onStart, onDone: onEnd, onStopped: onEnd, onError: onEnd });
}

export const stopSpeaking = () => {
  turn += 1;
  Speech.stop();
};
