import * as Speech from "expo-speech";

/** Loading speech costs a start; who stops it needs no more than this. */
export const stopSpeaking = () => {
  Speech.stop();
};
