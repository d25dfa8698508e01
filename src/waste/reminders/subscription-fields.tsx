import { type ReactNode, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { settings } from "@/common";
import type { TextKey } from "@/i18n";
import { useCurrentTheme, useLang } from "@/services/context";
import { openLink } from "@/services/links";
import { type Id, isSameId } from "@/services/values";
import { AppButton } from "@/ui/button/app-button";
import { Pressable } from "@/ui/button/pressable";
import { CheckboxRow } from "@/ui/form/checkbox-row";
import { FormScroll, useErrorInSight } from "@/ui/form/form-scroll";
import { RadioRow } from "@/ui/form/radio-row";
import { Resting } from "@/ui/form/resting";
import { Icon } from "@/ui/icon";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";
import { getTypeIcon } from "../sorting/kinds";
import { ContactFields } from "./contact-fields";
import type { BuildingType, Round } from "./queries";
import { StreetField } from "./street-field";
import type { SubscriptionForm } from "./subscription";
import { kindOf, nameOf } from "./words";

/** The choice that is missing. It is a new object each time, so that the page scrolls to it again. */
export interface Missing {
  choice: "missed_pickup_type" | "missed_type" | "missed_agreements";
}

interface Props {
  form: SubscriptionForm;
  missing?: Missing;
  types: readonly BuildingType[];
  rounds: readonly Round[];
  onSend: () => unknown;
}

export function SubscriptionFields({ form, types, rounds, missing, onSend }: Props) {
  const { t } = useLang("wastes");
  const label = (key: TextKey<"wastes", "notif.subscribe_page">) => t.text(`notif.subscribe_page.${key}`);
  const { buildingType, rounds: chosen, hasAgreed, knowsClause } = form.values;
  const isChosen = (id: Id) => chosen.some((one) => isSameId(one, id));
  /** The chosen kinds stay in the order of the city's list. */
  const flip = (id: Id) =>
    form.set({
      rounds: rounds.map((round) => round.id).filter((one) => isSameId(one, id) !== isChosen(one)),
    });
  return (
    <FormScroll pageStyle={[styles.page, LayoutStyles.get().fieldsContainer]}>
      <Resting when={form.isSending} style={styles.form}>
        <Text kind="entry">{label("title")}</Text>

        <Choice
          role="radiogroup"
          title={label("pickup_type")}
          missing={missing?.choice === "missed_pickup_type" && missing}
        >
          {types.map((type) => (
            <RadioRow
              key={type.id}
              mode="none"
              style={styles.choice}
              value={buildingType}
              selectedValue={type.id}
              text={nameOf(t, type)}
              onChange={() => form.set({ buildingType: type.id })}
            />
          ))}
        </Choice>

        <Text kind="body">{label("street_title")}</Text>
        <StreetField form={form} />
        <Text kind="body">{label("building_title")}</Text>
        <TextField
          {...form.field("building_number")}
          placeholder={`${label("building")} *`}
          icon="common/house"
        />

        <Choice role="group" title={label("type")} missing={missing?.choice === "missed_type" && missing}>
          {rounds.map((round) => (
            <RoundRow
              key={round.id}
              name={nameOf(t, round)}
              kind={kindOf(round)}
              isChosen={isChosen(round.id)}
              onPress={() => flip(round.id)}
            />
          ))}
        </Choice>

        <ContactFields form={form} page="subscribe_page" />
        <CheckboxRow
          text={label("agreement1")}
          getValue={() => hasAgreed}
          onPress={() => form.set({ hasAgreed: !hasAgreed })}
        />
        <CheckboxRow
          text={label("agreement2")}
          getValue={() => knowsClause}
          onPress={() => form.set({ knowsClause: !knowsClause })}
          infoAction={() => openLink(settings.waste.clause)}
        />
      </Resting>
      <AppButton text={label("submit").toUpperCase()} loading={form.isSending} onPress={onSend} />
    </FormScroll>
  );
}

interface ChoiceProps {
  role: "radiogroup" | "group";
  title: string;
  missing: Missing | false | undefined;
  children: ReactNode;
}

/** A choice. The page scrolls back to it if it is missing when the form is sent. */
function Choice({ role, title, missing, children }: ChoiceProps) {
  const part = useRef<View>(null);
  useErrorInSight(part, missing);
  return (
    <View ref={part} role={role} aria-label={title}>
      <Text kind="heading" style={styles.heading}>
        {title}
      </Text>
      {children}
    </View>
  );
}

interface RoundRowProps {
  name: string;
  kind?: number;
  isChosen: boolean;
  onPress: () => void;
}

/** A kind of waste to be reminded of, with the icon that is on its bin. */
function RoundRow({ name, kind, isChosen, onPress }: RoundRowProps) {
  const { buttonColors } = useCurrentTheme().themeStyles;
  return (
    <CheckboxRow
      text={name}
      touchableText={
        <Pressable aria-hidden tabIndex={-1} onPress={onPress} style={styles.round}>
          {kind && (
            <Icon picture={getTypeIcon(kind)} style={styles.sign} tintColor={buttonColors.iconsSafeWhite} />
          )}
          <Text kind="body">{name}</Text>
        </Pressable>
      }
      centerVertical
      style={styles.choice}
      getValue={() => isChosen}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  form: { gap: 10 },
  page: { paddingTop: 20, paddingBottom: 30 },
  heading: { marginTop: 10, marginBottom: 10 },
  choice: { minHeight: 48, marginBottom: 0 },
  round: { flex: 1, minHeight: 48, flexDirection: "row", alignItems: "center", gap: 12 },
  sign: { width: 28, height: 28 },
});
