import type { RouteName } from "@/services/routes";
import { sites } from "../city/bathing";
import type { City } from "../city/city";
import { agreements } from "../city/data/texts";

/** Opens a page of a section, without the grid that lies over it at first. */
const openPage = (page: number) => ({ page, page_set_time: page + 1, isPageOpen: true });

/**
 * Parameters for routes that show a record, so that the tests see it drawn. With a list, the route is opened once for
 * each entry.
 */
export const records: { [Name in RouteName]?: (city: City) => object } = {
  Animal: () => ({
    animal: {
      id: 1,
      name: "Bursztyn",
      gallery: [],
      categories: [],
      meta: { type: "pies", sex: "meska", character: "łagodny", adoption: [] },
    },
  }),
  AnimalArticle: () => ({
    article: {
      id: 1,
      name: "Zbiórka koców",
      gallery: [],
      content: '<p>Do końca <b>stycznia</b>.</p><iframe src="https://example.org/koce.pdf"></iframe>',
    },
  }),
  AnimalForm: () => ({ animal: { id: 1, name: "Bursztyn", gallery: [], categories: [] } }),
  Article: ({ contents }) => ({ id: contents.news.stories(7101, "")[0]?.id, category_id: 7101 }),
  Cards: () =>
    ["card", "family", "ticket", "sunday", "discounts", "faq"].map((mode, index) => ({
      mode,
      mode_set_time: index + 1,
    })),
  CardsPartner: () => ({ partner: { id: 1 } }),
  Event: () => ({ id: 88_000 }),
  FillingsView: ({ reports }) => ({ id: reports.all[0]?.id }),
  FormattedAgreements: () => ({ agreements, getAgreement: () => agreements.pl.application[0] }),
  PlantTreeItemView: () => ({ id: 2 }),
  Pool: () => ({ pool: { ...sites()[98], id: "98", center: { latitude: 54.66, longitude: 17.05 } } }),
  PITSubmit: ({ people }) => {
    // The proof needs a requested card.
    for (const { person } of people.residents) person.card_info ??= { id: 900 + person.person_id };
    return {};
  },
  Quiz: ({ quizzes }) => ({ quiz_id: quizzes.quizes[0]?.id }),
  // The section Sheets is left out: there a list lies in the gallery's own scroll view.
  Test: () =>
    "Buttons Fields Forms Lists Pagers Pictures Tabs Dropdowns Filters Calendars Html Texts Questions Maps"
      .split(" ")
      .map((section) => ({ section })),
  /** All pages, and the grid that leads to them. */
  Transport: () => [...[0, 1, 2, 3, 4, 5].map(openPage), {}],
  TextReader: () => ({ title: "Regulamin", html: "<h2>Zasady</h2><p>Karta jest <b>ważna</b> rok.</p>" }),
  /** Except the pages of the schedule: without a district they show a message. */
  Wastes: () => [...[4, 5, 7, 10, 11, 12, 13].map(openPage), {}],
  WeatherAirNotification: () => ({
    airNotification: { station: "Mewin", state: "Dobra", percent: 40, PM10: 20, timestamp: 1_750_000_000 },
  }),
};
