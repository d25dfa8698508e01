import type { pictures } from "@assets/pictures";
import { Common } from "@/common";
import type { TextKey, Translator } from "@/i18n";
import { newsCategoryName } from "@/services/news-categories";
import type { Destination } from "@/services/routes";

/** A row that leads to a screen. */
interface ScreenLink {
  label: string;
  /** Called when the row is tapped, since route parameters that select something carry the time. */
  to: () => Destination;
}

export interface Entry extends Partial<ScreenLink> {
  label: string;
  icon: keyof typeof pictures;
  /** Opened by the row, in place of a screen. */
  entries?: ScreenLink[];
  /** Shows how many announcements are unread. */
  counts?: boolean;
}

const onMode = <Mode>(mode: Mode) => ({ mode, mode_set_time: Date.now() });
const onPage = (page: number) => ({ page, page_set_time: Date.now() });

/** The city's services, in the order of the menu. `isPupil`: the user has an account at the school register. */
export function menuEntries(t: Translator, isPupil: boolean): Entry[] {
  const { hooks } = Common;
  const isSignedIn = Boolean(Common.key);
  const { text: word } = t.in("sidemenu");
  const tabs = (route: "Cards" | "PlantTree", modes: [key: TextKey<"sidemenu">, mode: string][]) =>
    modes.map(([key, mode]): ScreenLink => ({ label: word(key), to: () => [route, onMode(mode)] }));
  const signedInOnly = (key: TextKey<"sidemenu">, to: ScreenLink["to"]): ScreenLink => ({
    label: word(key),
    to: isSignedIn ? to : () => ["Login"],
  });

  const all: (Entry | false)[] = [
    { label: word("news"), icon: "menu/news", entries: newsCategories(t) },
    {
      label: word("egov"),
      icon: "menu/office",
      entries: [
        { label: word("reservations"), to: () => ["Reservation"] },
        { label: word("eto"), to: () => ["VUV"] },
      ],
    },
    {
      label: word("education"),
      icon: "menu/education",
      entries: [
        { label: word("edziennik"), to: () => ["StudentLibrusListFamily"] },
        { label: word("kindergarden"), to: () => ["Children", { set_time: Date.now() }] },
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
        { label: word("fillings.map"), to: () => ["Fillings", onMode("map" as const)] },
        signedInOnly("fillings.add", () => ["FillingsAdd"]),
        signedInOnly("fillings.my", () => ["Fillings", onMode("my" as const)]),
        { label: word("fillings.list"), to: () => ["Fillings", onMode("list" as const)] },
      ],
    },
    { label: word("animals"), icon: "menu/animals", to: () => ["Animals", onPage(0)] },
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
      to: () => ["Transport", onPage(4)],
    },
    (Common.canShowTransport || hooks.transportOnAllRAMs) && {
      label: word("transport"),
      icon: "menu/transport",
      to: () => ["Transport", onPage(-1)],
    },
    { label: word("wastes"), icon: "menu/waste", to: () => ["Wastes", onPage(-1)] },
    { label: word("events"), icon: "menu/events", to: () => ["Events"] },
    { label: word("alerts"), icon: "menu/announcements", to: () => ["Alerts"], counts: true },
    { label: word("weather"), icon: "menu/weather", to: () => ["Weather"] },
    { label: word("wspiera"), icon: "menu/support", to: () => ["MorvikWspiera"] },
    { label: word("favorites"), icon: "menu/favourites", to: () => ["Favorites"] },
    { label: word("about"), icon: "menu/about", to: () => ["About"] },
  ];
  return all.filter((entry) => entry !== false);
}

function newsCategories(t: Translator): ScreenLink[] {
  return (Common.startup_data.contents_categories ?? []).map((category) => ({
    label: newsCategoryName(t, category),
    to: () => ["Articles", { category_id: category.id, category_set_time: Date.now() }],
  }));
}
