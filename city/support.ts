import { Hono } from "hono";
import { type Branch, catalogue, institutions } from "./data/support";
import { findPlaces } from "./morvik/addresses";

const POSTCODE = "81-300";

const flat = (branches: readonly Branch[]): Branch[] =>
  branches.flatMap((branch) => [branch, ...flat(branch.children ?? [])]);

/** The type of a node, as the server names it. */
function refsOf({ id, offers, page, alias }: Branch) {
  if (alias) return { type: "alias", categoryId: alias };
  if (offers) return { type: "task", tasks: offers.map((_, index) => ({ id: id * 10 + index })) };
  return page && { type: "informationTable", infoId: id };
}

const asSent = (branch: Branch, parentId: number | null): object => ({
  id: branch.id,
  name: branch.name,
  parentId,
  _refs: refsOf(branch),
  children: branch.children?.map((child) => asSent(child, branch.id)),
});

/** The catalogue of the support that the city offers. */
export function support() {
  const api = new Hono();
  const find = (id: string | undefined) => flat(catalogue).find((branch) => branch.id === Number(id));

  api.get("/morvik_support/category", (c) => c.json(catalogue.map((branch) => asSent(branch, null))));

  api.get("/morvik_support/task_category", (c) => {
    const branch = find(c.req.query("category"));
    if (!branch?.offers) throw new Error("There are no offers of support here");
    const items = branch.offers.map(({ institution, ...offer }, index) => ({
      id: branch.id * 10 + index,
      institutionId: institution,
      ...offer,
    }));
    return c.json({ items });
  });

  api.get("/morvik_support/institution", (c) => {
    const institution = institutions.find(({ id }) => id === Number(c.req.query("institution")));
    if (!institution) throw new Error("There is no such institution");
    const { isUnplaced, ...record } = institution;
    const [place] = isUnplaced ? [] : findPlaces(record.street, 1);
    return c.json({
      ...record,
      postCode: POSTCODE,
      locationLat: place ? String(place.latitude) : null,
      locationLng: place ? String(place.longitude) : null,
    });
  });

  api.get("/morvik_support/information", (c) => {
    const branch = find(c.req.query("information"));
    if (!branch?.page) throw new Error("There is no such page");
    return c.json({ id: branch.id, ...branch.page });
  });

  return api;
}
