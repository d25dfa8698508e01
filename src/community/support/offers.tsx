import { StyleSheet } from "react-native";
import { Common } from "@/common";
import { useLang } from "@/services/context";
import { Busy } from "@/ui/answer/busy";
import { NothingCame } from "@/ui/answer/nothing-came";
import { Pressable } from "@/ui/button/pressable";
import { askBeforeOpening, HtmlRenderer } from "@/ui/html";
import { useScreen } from "@/ui/screen/use-screen";
import { Separator } from "@/ui/separator";
import { Text } from "@/ui/text";
import type { Institution, Offer } from "./catalogue";
import { useOffers } from "./queries";

export function useAddress() {
  const { t } = useLang("wspiera");
  return ({ street, postCode }: Institution) =>
    [t.text("street"), street, postCode, t.text("morvik")].filter(Boolean).join(" ");
}

export function OfferList({ branchId, onOpen }: { branchId: number; onOpen: (offer: Offer) => void }) {
  const { t } = useLang("alerts");
  const { data: offers, alert, refetch, isIncomplete, complete } = useOffers(branchId);
  const addressOf = useAddress();
  if (!offers) return alert ? <NothingCame text={alert} onRetry={refetch} /> : <Busy />;
  const open = (offer: Offer) => {
    const { id, name, institutionId } = offer;
    Common.logEvent("Wspiera Task Open", { id, name, institution: institutionId });
    onOpen(offer);
  };
  return (
    <>
      {offers.map((offer) => (
        <Pressable key={offer.id} role="button" style={styles.offer} onPress={() => open(offer)}>
          <Separator />
          <Text kind="entry" colour="blueLight" style={styles.name}>
            {offer.name}
          </Text>
          {offer.institution && (
            <>
              <Text kind="body">{offer.institution.name}</Text>
              <Text kind="small">{addressOf(offer.institution)}</Text>
            </>
          )}
          <Text kind="small">{offer.taskFor}</Text>
        </Pressable>
      ))}
      {isIncomplete && (
        <NothingCame text={t.text("WSPIERA_CATEGORIES_TASKS_LIST_NETWORK_FAILED_ERROR")} onRetry={complete} />
      )}
    </>
  );
}

const parts = [
  ["form", "form"],
  ["for_whom", "taskFor"],
  ["period", "period"],
  ["datetime", "daysAndHours"],
  ["therms", "termsOfUse"],
  ["waiting_time", "waitingTime"],
] as const;

/** The details of an offer. */
export function OfferView({ offer }: { offer: Offer }) {
  const { t } = useLang("wspiera");
  const { name } = useScreen();
  return (
    <>
      <Text kind="entry" role="heading" style={styles.title}>
        {offer.name}
      </Text>
      <Separator />
      {parts.map(([label, field]) => (
        <Text key={field} kind="small">
          <Text kind="body" colour="blueLight">{`${t.text(label)}\n`}</Text>
          {offer[field]}
        </Text>
      ))}
      <Text kind="body" colour="blueLight">
        {t.text("hints")}
      </Text>
      <HtmlRenderer html={offer.tips} style={styles.tips} setQuestion={askBeforeOpening(name)} />
    </>
  );
}

const styles = StyleSheet.create({
  offer: { gap: 6 },
  // As far from the line above it as the offer before.
  name: { marginTop: 9 },
  title: { textAlign: "center" },
  tips: { marginTop: -12, fontSize: 14 },
});
