import { expect, test } from "vitest";
import {
  branches,
  dialled,
  findBranch,
  type Institution,
  inLines,
  institution,
  listed,
  placeOf,
  resolved,
} from "./catalogue";

const sent = [
  {
    id: 1,
    name: "Praca",
    children: [
      { id: 2, name: "Kursy", _refs: { type: "task", tasks: [{}] } },
      { id: 3, name: "Nic", _refs: { type: "task", tasks: [] } },
      { id: 4, name: "To samo", _refs: { type: "alias", categoryId: "2" } },
      { id: 5, name: "Donikąd", _refs: { type: "alias", categoryId: 99 } },
    ],
  },
];
const tree = branches(sent, []);

test("an alias shows the entry that it stands for, and empty lists are left out", () => {
  const [work] = tree;
  expect(work && listed(work).map(({ id }) => id)).toEqual([2, 4, 5]);
  const shown = (id: number) => {
    const branch = findBranch(tree, id);
    return branch && resolved(tree, branch);
  };
  expect(shown(4)?.id).toBe(2);
  expect(shown(5)).toMatchObject({ id: 5, children: [] });
});

test.each([
  ["Praca // i utrzymanie // dla każdego", "Praca\ni utrzymanie // dla każdego"],
  ["Praca//dom", "Praca\ndom"],
])("%s", (name, lines) => {
  expect(inLines(name)).toBe(lines);
});

test.each([
  ["(58)%20620-49-54", "586204954"],
  [" 100% (5)-5 ", "100%55"],
])("the number %s", (phone, number) => {
  expect(dialled(phone)).toBe(number);
});

test.each([
  [
    { id: 1, locationLat: "54.5", locationLng: 17 },
    { latitude: 54.5, longitude: 17 },
  ],
  [{ id: 1, locationLat: null, locationLng: "17" }, undefined],
  [
    { id: 2, street: "Klonowa 14", locationLat: 1, locationLng: 1 },
    expect.objectContaining({ latitude: 54.615189 }),
  ],
  [
    { id: 2, street: "Klonowa 14 ", locationLat: 1, locationLng: 2 },
    { latitude: 1, longitude: 2 },
  ],
])("%o lies at %o", (sent, place) => {
  expect(placeOf(institution({ name: "MOPS", ...sent }, []) as Institution)).toEqual(place);
});
