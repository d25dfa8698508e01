import { useLang } from "@/services/context";
import { sharedStyles } from "@/ui/styles";
import { Text, type TextKind } from "@/ui/text";
import { cardStateText } from "../card-state";
import { type Card, ISSUED, isRenewalOffered, shownState } from "./card";

const colours: Record<string, "green" | "yellow" | "red" | undefined> = {
  green: "green",
  yellow: "yellow",
  red: "red",
};

export const colourOf = ({ color }: { color: string }) => colours[color];

/** The state of a member's card, or the day by which it has to be renewed. Only the member's own record tells that day. */
export function CardStatus({ member, kind = "strong" }: { member: Card; kind?: TextKind }) {
  const { t, lang } = useLang("cards");
  const state = shownState(member);
  if (state.id === ISSUED && isRenewalOffered(member)) {
    const end = member.card_info?.date_of_validity;
    return (
      <Text kind={kind}>
        <Text colour="yellow">{t.text(end ? "ends" : "loosing_therm")}</Text>
        {end && (
          <>
            {" - "}
            <Text kind={kind} style={sharedStyles.unbroken}>
              {end}
            </Text>
          </>
        )}
      </Text>
    );
  }
  return (
    <Text kind={kind} colour={colourOf(state)}>
      {cardStateText(state.id, lang.title) ?? state.name}
    </Text>
  );
}
