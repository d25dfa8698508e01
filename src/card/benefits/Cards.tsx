import { useRoute } from "@react-navigation/native";
import { Suspense, useState } from "react";
import { View } from "react-native";
import { SignedIn } from "@/account";
import { FamilyTab } from "@/card/holders";
import { type TextKey, translateDefault } from "@/i18n";
import { useLang } from "@/services/context";
import type { RouteParameters } from "@/services/routes";
import { useIsSignedIn } from "@/services/session";
import { Busy } from "@/ui/answer/busy";
import { ScreenLayout, screen, useOpenedAnew } from "@/ui/screen";
import { useCaption } from "@/ui/screen/captions";
import { useScreen } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";
import { TabStrip } from "@/ui/tab-strip";
import { CardTicketTab } from "./CardTicketTab";
import { OwnCard } from "./own-card/own-card";
import { PartnerTab } from "./partners/tab";
import { usePartnerFilter } from "./partners/use-partner-filter";
import { CardQuestions } from "./questions";
import { SundaySubscr } from "./sunday/SundaySubscr";

const labels = {
  card: "my",
  family: "family",
  ticket: "ticket",
  sunday: "sunday_subscr.title",
  map: "map",
  list: "list",
  discounts: "discounts",
  faq: "faq",
} as const satisfies Record<string, TextKey<"cards">>;

type CardTab = keyof typeof labels;

const keys = Object.keys(labels) as CardTab[];
const tabOfRoute: Record<string, CardTab | undefined> = { CardsList: "list", CardsMap: "map" };

/** The section of the resident card: own card, family, ticket, partners and discounts. */
function Cards(asked: RouteParameters<"Cards">) {
  const { mode, mode_set_time, showOwnCard, showOwnCardSetTime, cardsNotification } = asked;
  const { t } = useLang("cards");
  const { navigation } = useScreen();
  const wanted = tabOfRoute[useRoute().name] ?? keys.find((key) => key === mode);
  const [tab, setTab] = useState(() => {
    if (showOwnCard || cardsNotification) return "family";
    return wanted ?? (mode ? undefined : "card");
  });
  /** Counts how often the family was asked for by the menu, or the own card by a notification or the dashboard. */
  const [visit, setVisit] = useState({ number: 0, isForOwnCard: Boolean(showOwnCard) });
  const open = (tab: CardTab | undefined) => {
    setVisit({ number: visit.number + 1, isForOwnCard: Boolean(showOwnCard) });
    setTab(tab);
  };
  const filter = usePartnerFilter();
  useOpenedAnew(showOwnCardSetTime, () => showOwnCard && open("family"));
  useOpenedAnew(mode_set_time, () => open(wanted));
  useCaption({ name: useNameOf(tab) });
  const choose = (chosen: CardTab) => {
    // No card opens by itself any more.
    setVisit({ ...visit, isForOwnCard: false });
    setTab(chosen);
    // A form on it is found again after a restart.
    navigation?.setParams({ mode: chosen });
  };
  return (
    <ScreenLayout title={t.text("title")}>
      <TabStrip
        tabs={keys.map((key) => ({ key, title: t.text(labels[key]) }))}
        chosen={tab}
        onChoose={choose}
      />
      <View style={sharedStyles.container}>
        {tab === "card" && <SignedIn>{(person) => <OwnCard person={person} />}</SignedIn>}
        {tab === "family" && (
          <SignedIn>
            {(person) => (
              <Suspense fallback={<Busy />}>
                {/* Each visit begins anew, whoever's card was open. */}
                <FamilyTab key={visit.number} person={person} isForOwnCard={visit.isForOwnCard} />
              </Suspense>
            )}
          </SignedIn>
        )}
        {tab === "ticket" && (
          <SignedIn>
            <CardTicketTab />
          </SignedIn>
        )}
        {tab === "sunday" && <SignedIn>{(person) => <SundaySubscr person={person} />}</SignedIn>}
        {tab === "map" && <PartnerTab tab={tab} filter={filter} />}
        {(tab === "list" || tab === "discounts") && <PartnerTab tab={tab} filter={filter} />}
        {tab === "faq" && <CardQuestions />}
      </View>
    </ScreenLayout>
  );
}

/** The name under which a tab is reported. Most tabs show a guest the login form. */
function useNameOf(tab: CardTab | undefined) {
  const isSignedIn = useIsSignedIn();
  if (!isSignedIn && (tab === "card" || tab === "family" || tab === "ticket"))
    return translateDefault("login", "auth");
  const title = translateDefault("title", "cards");
  return tab ? `${title} - ${translateDefault(labels[tab], "cards")}` : title;
}

export default screen("Cards", Cards);
