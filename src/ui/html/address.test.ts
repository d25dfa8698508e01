import { expect, test } from "vitest";
import { escaped, sourceOf } from "./address";

test.each([
  ["https://a.b/most żeglarski.mp4", "https://a.b/most%20%C5%BCeglarski.mp4"],
  ["https://a.b/most%20nowy 100%.mp4?x=1", "https://a.b/most%20nowy%20100%25.mp4?x=1"],
])("escapes %s", (address, result) => {
  expect(escaped(address)).toBe(result);
});

test("finds the first source of a video", () => {
  const embed = '<video width="3"><source type="video/mp4" src="a.mp4"><source src="b.webm"></video>';
  expect(sourceOf(embed)).toBe("a.mp4");
  expect(sourceOf('<video controls src="a.mp4"></video>')).toBe("a.mp4");
  expect(sourceOf('<video src=""><source src="a.mp4"></video>')).toBe("a.mp4");
  expect(sourceOf("<video></video>")).toBeUndefined();
});
