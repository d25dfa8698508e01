/** What the texts say about the city's own services. Another city, or an office that moves, changes it here. */
export const city = {
  /** Where the contact centre is, as the street sign reads. */
  contactAddress: "ul. Ratuszowa 1",
  /** Answers holders of the resident card. */
  cardEmail: "karta@morvik.example",
  /** The codes of the city's tax offices, in the order in which the tax service lists them. */
  taxOffices: ["9901", "9902"],
  /** Takes orders for the pickup of large electrical waste. */
  wasteUnionPhone: "555 010 020",
  /** Answers questions about waste. */
  wastePhone: "555 010 030",
  /** The regional site that takes rubble. */
  wasteSite: "Zelmowo, ul. Składowa 1",
} as const;
