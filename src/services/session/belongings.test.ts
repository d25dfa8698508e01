import { expect, test } from "vitest";
import { plainStorage, secureStorage } from "@/platform/storage";
import { handOver } from "./belongings";

test("what a person starred and saved waits for that person, and nobody else sees it", async () => {
  const kept = async () => [
    await secureStorage.get("FAVORITES"),
    await plainStorage.get("TransportCarsSearchHomeAddress"),
  ];
  const keep = (star: string, home: string) => {
    secureStorage.set("FAVORITES", star);
    return plainStorage.set("TransportCarsSearchHomeAddress", home);
  };

  // Anna was signed in before these things had owners.
  await keep("1", "Anna's");
  handOver("anna", undefined);
  expect(await kept()).toEqual([null, null]);
  await keep("2", "guest's");
  handOver(undefined, "piotr");
  expect(await kept(), "a new person goes on with a guest's").toEqual(["2", "guest's"]);
  await keep("", "Piotr's");
  handOver("piotr", undefined);
  expect(await kept()).toEqual(["2", "guest's"]);
  handOver(undefined, "anna");
  expect(await kept()).toEqual(["1", "Anna's"]);
  handOver("anna", undefined);
  handOver(undefined, "piotr");
  expect(await kept(), "no star is left").toEqual(["", "Piotr's"]);
});
