import { useLang } from "@/services/context";
import { Text, type TextKind } from "@/ui/text";
import { cardStateText } from "../card-state";
import { type Card, ISSUED, isRenewalOffered, shownState } from "./card";

const colours: Record<string, "green" | "yellow" | "red" | undefined> = {
  green: "green",
  yellow: "yellow",
  red: "red",
};

/** The theme's colour for the state of a card. */
export const colourOf = ({ color }: { color: string }) => colours[color];

/** How it stands with somebody's card, or until when they have to renew it, which only their own record says. */
export function CardStatus({ member, kind = "strong" }: { member: Card; kind?: TextKind }) {
  const { t, lang } = useLang("cards");
  const state = shownState(member);
  if (state.id === ISSUED && isRenewalOffered(member)) {
    const end = member.card_info?.date_of_validity;
    return (
      <Text kind={kind}>
        <Text colour="yellow">{t.text(end ? "ends" : "loosing_therm")}</Text>
        {end && ` - ${end}`}
      </Text>
    );
  }
  return (
    <Text kind={kind} colour={colourOf(state)}>
      {cardStateText(state.id, lang.title) ?? state.name}
    </Text>
  );
}
