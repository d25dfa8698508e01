import { Hono } from "hono";
import sharp from "sharp";

const WIDTH = 1240;
const HEIGHT = 1754;

const steps = [
  "1. Otwórz menu w prawym górnym rogu.",
  "2. Wybierz, czego szukasz: wiadomości, pogodę, zgłoszenia.",
  "3. Strzałka w lewym górnym rogu wraca do poprzedniej strony.",
  "4. Wielkość tekstu i kolory zmienisz w ustawieniach.",
  "5. Coś nie działa? Napisz do nas: O aplikacji, Zgłoś problem.",
];

const page = `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" font-family="sans-serif" fill="#141e2e">
  <rect width="100%" height="100%" fill="#ffffff"/><rect width="100%" height="24" fill="#2b7a99"/>
  <text x="100" y="220" font-size="64" font-weight="bold">Jak korzystać z aplikacji</text>
  ${steps.map((step, line) => `<text x="100" y="${360 + 90 * line}" font-size="36">${step}</text>`).join("")}
</svg>`;

/** A PDF with one page, which shows a picture. */
async function document(): Promise<Buffer> {
  const picture = await sharp(Buffer.from(page)).jpeg({ quality: 85 }).toBuffer();
  const drawing = "595 0 0 842 0 0 cm /Page Do";
  const objects = [
    "<< /Type /Catalog /Pages 2 0 R >>",
    "<< /Type /Pages /Kids [3 0 R] /Count 1 >>",
    "<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /XObject << /Page 5 0 R >> >> >>",
    `<< /Length ${drawing.length} >>\nstream\n${drawing}\nendstream`,
    `<< /Type /XObject /Subtype /Image /Width ${WIDTH} /Height ${HEIGHT} /ColorSpace /DeviceRGB /BitsPerComponent 8 /Filter /DCTDecode /Length ${picture.length} >>\nstream\n${picture.toString("latin1")}\nendstream`,
  ];
  let text = "%PDF-1.4\n";
  const places = objects.map((object, index) => {
    const place = text.length;
    text += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, "0")} 00000 n \n`;
  });
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join("")}`;
  const end = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${text.length}\n%%EOF\n`;
  return Buffer.from(text + table + end, "latin1");
}

/** The printable guide to the app. */
export function tutorial() {
  let made: Promise<Buffer> | undefined;
  return new Hono().get("/www/samouczek.pdf", async (c) => {
    made ??= document();
    return c.body(new Uint8Array(await made), 200, { "Content-Type": "application/pdf" });
  });
}
