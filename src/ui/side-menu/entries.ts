import type { pictures } from "@assets/pictures";
import { Common } from "@/common";
import type { TextKey, Translator } from "@/i18n";

export interface Destination {
  label: string;
  route: string;
  /** Made when the row is tapped: what selects something travels with the time. */
  parameters?: () => object;
}

export interface Entry extends Partial<Destination> {
  label: string;
  icon: keyof typeof pictures;
  /** The row opens these in place of a screen. */
  entries?: Destination[];
  /** Shows how many announcements are unread. */
  counts?: boolean;
}

/** Selects something on a screen, such as `mode` with `mode_set_time`. */
const select = (name: "mode" | "page", value: string | number) => () => ({
  [name]: value,
  [`${name}_set_time`]: Date.now(),
});

/** The city's services, in the order of the menu. `isPupil`: the person has an account at the school register. */
export function menuEntries(t: Translator, isPupil: boolean): Entry[] {
  const { hooks } = Common;
  const isSignedIn = Boolean(Common.key);
  const { text: word } = t.in("sidemenu");
  const tabs = (route: string, modes: [key: TextKey<"sidemenu">, mode: string][]) =>
    modes.map(([key, mode]) => ({
      label: word(key),
      route,
      parameters: select("mode", mode),
    }));
  const signedInOnly = (key: TextKey<"sidemenu">, route: string, parameters?: () => object): Destination =>
    isSignedIn ? { label: word(key), route, parameters } : { label: word(key), route: "Login" };

  const all: (Entry | false)[] = [
    { label: word("news"), icon: "menu/news", entries: newsCategories(t) },
    {
      label: word("egov"),
      icon: "menu/office",
      entries: [
        { label: word("reservations"), route: "Reservation" },
        { label: word("eto"), route: "VUV" },
      ],
    },
    {
      label: word("education"),
      icon: "menu/education",
      entries: [
        { label: word("edziennik"), route: "StudentLibrusListFamily" },
        { label: word("kindergarden"), route: "Children" },
      ],
    },
    {
      label: word("card.title"),
      icon: "menu/card",
      entries: tabs("Cards", [
        ["card.own", "card"],
        ["card.family", "family"],
        ["card.jtr", "ticket"],
        ["card.sunday_subscr", "sunday"],
        ["card.map", "map"],
        ["card.list", "list"],
        ["card.discounts", "discounts"],
        ["card.faq", "faq"],
      ]),
    },
    {
      label: word("fillings.title"),
      icon: "menu/reports",
      entries: [
        { label: word("fillings.map"), route: "Fillings", parameters: select("mode", "map") },
        signedInOnly("fillings.add", "FillingsAdd"),
        signedInOnly("fillings.my", "Fillings", select("mode", "my")),
        { label: word("fillings.list"), route: "Fillings", parameters: select("mode", "list") },
      ],
    },
    { label: word("animals"), icon: "menu/animals", route: "Animals", parameters: select("page", 0) },
    ((isSignedIn && isPupil) || hooks.forcedPlantTreeEnabledHook) && {
      label: word("trees.title"),
      icon: "menu/trees",
      entries: tabs("PlantTree", [
        ["trees.map", "map"],
        ["trees.add", "add"],
        ["trees.my", "list"],
        ["trees.faq", "faq"],
      ]),
    },
    hooks.parkingSeparateEnabledHook && {
      label: word("parkings"),
      icon: "menu/parking-disabled",
      route: "Transport",
      parameters: select("page", 4),
    },
    Common.canShowTransport && {
      label: word("transport"),
      icon: "menu/transport",
      route: "Transport",
      parameters: select("page", -1),
    },
    { label: word("wastes"), icon: "menu/waste", route: "Wastes", parameters: select("page", -1) },
    { label: word("events"), icon: "menu/events", route: "Events" },
    { label: word("alerts"), icon: "menu/announcements", route: "Alerts", counts: true },
    { label: word("weather"), icon: "menu/weather", route: "Weather" },
    { label: word("wspiera"), icon: "menu/support", route: "MorvikWspiera" },
    { label: word("favorites"), icon: "menu/favourites", route: "Favorites" },
    { label: word("about"), icon: "menu/about", route: "About" },
  ];
  return all.filter((entry) => entry !== false);
}

function newsCategories(t: Translator): Destination[] {
  const categories: { id: number; name: string }[] = Common.startup_data.contents_categories ?? [];
  return categories.map(({ id, name }) => {
    const label = t.word("categories", name, "main");
    return {
      label: label === "Co nowego" ? `${t.text("whatisnew", "main")}?` : label,
      route: "Articles",
      parameters: () => ({ category_id: id, category_set_time: Date.now() }),
    };
  });
}
