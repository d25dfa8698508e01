/** How the shelter's server answers the yes-or-no facts of an animal. */
export const yesNo = {
  tak: "так",
  nie: "ні",
};
