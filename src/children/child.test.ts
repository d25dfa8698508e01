import { expect, test } from "vitest";
import { isInKindergarten, type KindergartenChild, person } from "./child";

test.each([
  [{ is_child: "1", kindergarten_group_name: "Misie" }, true],
  [{ is_child: "", kindergarten_group_name: "Misie" }, true],
  [{ is_child: "0", kindergarten_group_name: "Misie" }, false],
  [{ is_child: 1, kindergarten_group_name: null }, false],
])("%j goes to kindergarten: %s", (sent, goes) => {
  expect(isInKindergarten(person({ id: 1, ...sent }, []) as KindergartenChild)).toBe(goes);
});
