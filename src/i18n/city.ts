/** What the texts say about the city's own offices. Another city, or an office that moves, changes it here. */
export const city = {
  /** Writes back to holders of the resident card. */
  cardEmail: "karta@morvik.example",
  /** The codes of the city's tax offices, in the order in which the tax service lists them. */
  taxOffices: ["9901", "9902"],
} as const;
