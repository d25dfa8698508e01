import * as Speech from "expo-speech";

/** Reads a text aloud. `onEnd` is told of the end, whatever has brought it. */
export const speak = (text: string, language: string, onEnd: () => void) =>
  Speech.speak(text, { language, onDone: onEnd, onStopped: onEnd, onError: onEnd });

export const stopSpeaking = () => {
  Speech.stop();
};
