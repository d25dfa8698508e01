import { expect, test } from "vitest";
import { type Run, runsOf } from "./runs";

const plain = (text: string): Run => ({ kind: "plain", text });
const bold = (text: string): Run => ({ kind: "bold", text });
const link = (address: string, text: string): Run => ({ kind: "link", address, text });

test.each<[string, string, Run[]]>([
  ["a bold run in the middle", "Biuro <b>nr 5</b> czynne", [plain("Biuro "), bold("nr 5"), plain(" czynne")]],
  [
    "a text that is one link",
    "<a>https://a.b/c?d=1</>Regulamin</a>",
    [link("https://a.b/c?d=1", "Regulamin")],
  ],
  ["markers inside a link", "<a>tel:1</><b>112</b></a>", [link("tel:1", "<b>112</b>")]],
  ["a link inside a bold run", "<b><a>x</>y</a></b>.", [bold("<a>x</>y</a>"), plain(".")]],
  [
    "a missing closing marker",
    "Od <b>1</b> do <b>5 <a>x</>y</a>",
    [plain("Od "), bold("1"), plain(" do <b>5 <a>x</>y</a>")],
  ],
  ["a link without a label", "Zobacz <a>https://a.b</a>!", [plain("Zobacz "), plain("!")]],
  ["capital letters", "<B>nie</B>", [plain("<B>nie</B>")]],
  ["nothing", "", []],
])("%s", (_, text, runs) => {
  expect(runsOf(text)).toEqual(runs);
});
