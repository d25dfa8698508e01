/** What the app and the stand-in city know in common. Worth nothing anywhere else. */
export const keys = {
  translationToken: "standintranslation00000000000000",
  translationKey: "00112233445566778899aabbccddeeff",
  transportToken: "0123456789abcdef0123456789abcdef",
};
