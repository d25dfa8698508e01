/*
 * Asks the picture routes for addresses of several kinds and measures the images that come back.
 */
import sharp from "sharp";
import { expect, test } from "vitest";
import { picture, pictures } from "./pictures";

/**
 * Escapes the address first and encodes it as base64 second, because the scaling route undoes
 * these steps in the opposite order.
 */
const proxied = (address: string, quality: number) =>
  `/api/contents/image/${quality}/${Buffer.from(encodeURI(address)).toString("base64")}`;

// The last value in a row is the expected width in pixels; undefined means that the request has to
// fail.
test.each([
  ["on the web site", `/www${picture("bicycle", 3)}`, 1024],
  ["made smaller for a low quality", proxied(`http://city/www${picture("bicycle", 3)}`, 1), 480],
  ["whole on a ground of the asked size", `/www${picture("bicycle", 3)}?blurWidth=300&blurHeight=600`, 300],
  ["of the weather", "/api/weather-fs/__NOC_LATO/8_NOC_LATO_burza_deszcz.png", 720],
  ["of nothing that is known", `/www${picture("no-such-sign")}`, undefined],
  ["of another server", proxied("http://elsewhere/photo.png", 2), undefined],
])("a picture %s", async (_, address, width) => {
  const reply = await pictures().request(address);
  expect(reply.ok).toBe(width !== undefined);
  if (width) expect((await sharp(await reply.arrayBuffer()).metadata()).width).toBe(width);
});
