/** Keys that the app shares with the stand-in city. They are of no use anywhere else. */
export const keys = {
  translationToken: "standintranslation00000000000000",
  translationKey: "00112233445566778899aabbccddeeff",
  transportToken: "0123456789abcdef0123456789abcdef",
};
