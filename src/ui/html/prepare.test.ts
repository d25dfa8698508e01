import { expect, test } from "vitest";
import { prepareHtml } from "./prepare";

test.each([
  ["wraps a fragment", "pl", "<p>a</p>", "<body><p>a</p></body>"],
  ["leaves a whole page", "pl", "<html>a</html>", "<html>a</html>"],
  [
    "drops the periods of a machine translation",
    "ua",
    "<html><ol>.<li>a.</li>...</ol>. b.",
    "<html><ol><li>a.</li></ol> b.",
  ],
  ["keeps them in Polish", "pl", "<html><li>a</li>...", "<html><li>a</li>..."],
  [
    "drops one target only",
    "pl",
    '<html><a target="blank" href="x"><a target="_blank">',
    '<html><a  href="x"><a target="_blank">',
  ],
  [
    "marks what stands in an open list",
    "pl",
    '<html><img src="1"><ul><li><img src="2"><iframe src="3"></li></ul><iframe src="4">',
    '<html><img src="1"><ul><li><img inul="1" src="2"><iframe inul="1" src="3"></li></ul><iframe src="4">',
  ],
])("%s", (_, language, html, prepared) => {
  expect(prepareHtml(html, language)).toBe(prepared);
});
