import { DateTime } from "luxon";
import { toString as drawCode } from "qrcode";

const utc = (time: DateTime) => time.toUTC().toFormat("yyyy-MM-dd HH:mm:ss");

/** A ticket for each month: the last one has expired, and the next is already bought. */
export async function ticketsOf(person: number) {
  const code = await drawCode(`MORVIK-${person}`, { type: "svg", margin: 1 });
  const data = [-1, 0, 1].map((months) => {
    const month = DateTime.now().plus({ months });
    return {
      name: "Bilet miesięczny ulgowy na wszystkie linie",
      issuer_name: "Zarząd Transportu Miejskiego w Morvik",
      price: "49.00",
      zones: [{ name: "Strefa miejska" }],
      valid_from: utc(month.startOf("month")),
      valid_to: utc(month.endOf("month")),
    };
  });
  return { code: Buffer.from(code).toString("base64"), data };
}
