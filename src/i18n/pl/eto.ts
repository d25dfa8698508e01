export const eto = {
  title: "VUV",
};
