export const wspiera = {
  title: "Morvik wspiera",
};
