export const langs = {
  title: "Język interfejsu",
} as const;
