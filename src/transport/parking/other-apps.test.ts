import { expect, test, vi } from "vitest";
import { appsOnPhone, linkTo } from "./other-apps";

vi.mock("@/platform/links", () => ({ canOpenLink: async () => true }));

const port = { latitude: 54.5, longitude: 17.25 };

test.each([
  ["Waze", "", "waze://?ll=54.5,17.25&navigate=yes"],
  ["Waze", "Lipowa 5, Poland", "waze://?ll=54.5,17.25&navigate=yes&q=Lipowa%205%2C%20Poland"],
  ["Google Maps", "", "http://localhost/www/maps/dir/?api=1&destination=54.5,17.25"],
  ["TruckMap", "", "https://truckmap.com/place/54.5,17.25"],
  ["2GIS", "", "dgis://2gis.ru/routeSearch/to/17.25,54.5/go"],
  ["Maps Me", "", "mapsme://route?saddr= &dll=54.5,17.25&daddr=&type=vehicle"],
])("%s is told the way (%s)", async (title, name, address) => {
  const app = (await appsOnPhone()).find((one) => one.title === title);
  expect(app && linkTo(app, port, name)).toBe(address);
});
