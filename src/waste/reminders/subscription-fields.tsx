import { StyleSheet, View } from "react-native";
import { settings } from "@/common";
import type { TextKey } from "@/i18n";
import { useCurrentTheme, useLang } from "@/services/context";
import { openLink } from "@/services/links";
import { type Id, isSameId } from "@/services/values";
import { AppButton } from "@/ui/app-button";
import { CheckboxRow } from "@/ui/checkbox-row";
import { FormScroll } from "@/ui/form-scroll";
import { Icon } from "@/ui/icon";
import { Pressable } from "@/ui/pressable";
import { RadioRow } from "@/ui/radio-row";
import { Resting } from "@/ui/resting";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { FieldIcon, TextField } from "@/ui/text-field";
import { getTypeIcon } from "../sorting/kinds";
import { ContactFields } from "./contact-fields";
import type { BuildingType, Round } from "./queries";
import { StreetField } from "./street-field";
import type { SubscriptionForm } from "./subscription";
import { kindOf, nameOf } from "./words";

interface Props {
  form: SubscriptionForm;
  types: readonly BuildingType[];
  rounds: readonly Round[];
  onSend: () => unknown;
}

export function SubscriptionFields({ form, types, rounds, onSend }: Props) {
  const { t } = useLang("wastes");
  const label = (key: TextKey<"wastes", "notif.subscribe_page">) => t.text(`notif.subscribe_page.${key}`);
  const { buildingType, rounds: chosen, hasAgreed, knowsClause } = form.values;
  const isChosen = (id: Id) => chosen.some((one) => isSameId(one, id));
  /** In the order of the city's list, whatever the order of the taps. */
  const flip = (id: Id) =>
    form.set({
      rounds: rounds.map((round) => round.id).filter((one) => isSameId(one, id) !== isChosen(one)),
    });
  return (
    <FormScroll pageStyle={[styles.page, LayoutStyles.get().fieldsContainer]}>
      <Resting when={form.isSending} style={styles.form}>
        <Text kind="entry">{label("title")}</Text>

        <Text kind="heading" style={styles.heading}>
          {label("pickup_type")}
        </Text>
        <View role="radiogroup">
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
        </View>

        <Text kind="body">{label("street_title")}</Text>
        <StreetField form={form} />
        <Text kind="body">{label("building_title")}</Text>
        <TextField
          {...form.field("building_number")}
          placeholder={`${label("building")} *`}
          icon={<FieldIcon picture="common/house" />}
        />

        <Text kind="heading" style={styles.heading}>
          {label("type")}
        </Text>
        <View>
          {rounds.map((round) => (
            <RoundRow
              key={round.id}
              name={nameOf(t, round)}
              kind={kindOf(round)}
              isChosen={isChosen(round.id)}
              onPress={() => flip(round.id)}
            />
          ))}
        </View>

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

interface RoundRowProps {
  name: string;
  kind?: number;
  isChosen: boolean;
  onPress: () => void;
}

/** Something that the lorry fetches, with the sign by which people know its bin. */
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
  heading: { marginTop: 10 },
  choice: { minHeight: 48, marginBottom: 0 },
  round: { flex: 1, minHeight: 48, flexDirection: "row", alignItems: "center", gap: 12 },
  sign: { width: 28, height: 28 },
});
