/** The city's own data in the texts. Change them here for another city, or when an office moves. */
export const city = {
  /** The contact centre's address, as on the street sign. */
  contactAddress: "ul. Ratuszowa 1",
  /** For questions about the resident card. */
  cardEmail: "karta@morvik.example",
  /** The codes of the city's tax offices, in the order in which the tax service lists them. */
  taxOffices: ["9901", "9902"],
  /** For ordering the pickup of large electrical waste. */
  wasteUnionPhone: "555 010 020",
  /** For questions about waste. */
  wastePhone: "555 010 030",
  /** The regional site for rubble. */
  wasteSite: "Zelmowo, ul. Składowa 1",
} as const;
