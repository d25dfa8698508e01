import { expect, test } from "vitest";
import { categories, countWord, type Notice, notice, treeOf, withNeighbours } from "./notice";

test("categories are sorted by number, and years newest first", () => {
  const years = { "12": { name: "2025" }, "13": { name: "2026" }, "11": { name: "2024", subcategories: {} } };
  const sent = {
    "7485": { name: "Przetargi", subcategories: years },
    "9": { name: "Praca", subcategories: years },
  };
  const tree = treeOf(categories(sent, []));
  const names = (place: number) => tree[place]?.subcategories.map(({ name }) => name);
  expect(tree.map(({ id }) => id)).toEqual(["9", "7485"]);
  expect(names(0)).toEqual(["2024", "2025", "2026"]);
  expect(names(1)).toEqual(["2026", "2025", "2024"]);
});

test.each([
  [1, "subcat"],
  [21, "subcat"],
  [2, "subcats1"],
  [22, "subcats1"],
  [5, "subcats"],
  [12, "subcats"],
  [20, "subcats"],
  [111, "subcats"],
])("%d places", (count, word) => {
  expect(countWord(count)).toBe(word);
});

test.each([
  [{ next_id: "7", prev_id: 5 }, [6], [7, 6, 5]],
  [{ next_id: 0, prev_id: -3 }, [6], [6]],
  [{ next_id: 7 }, [7, 6], [7, 6]],
  [{}, [6, 5], [6, 5]],
])("a notice with %o among %o", (neighbours, ids, found) => {
  expect(withNeighbours(ids, notice({ id: 6, title: "Przetarg", ...neighbours }, []) as Notice)).toEqual(
    found,
  );
});
