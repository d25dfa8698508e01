import { useRef } from "react";
import { StyleSheet, TextInput, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { CheckboxRow } from "@/ui/form/checkbox-row";
import { useErrorInSight } from "@/ui/form/form-scroll";
import { Text } from "@/ui/text";
import { named, TextField } from "@/ui/text-field";
import { type Item, type ItemType, isTooMuch } from "./pickup";

interface Props {
  type: ItemType;
  item?: Item;
  /** What is wrong with the entry. */
  fault?: "amount" | "limit" | "description";
  onChange: (more: Item) => void;
}

/** A kind of bulky waste with a checkbox, and fields for its number and description if the city asks for them. */
export function ItemRow({ type, item = {}, fault, onChange }: Props) {
  const { t } = useLang("wastes");
  const { isChosen = false, amount = 0, description = "" } = item;
  const name = type.name.toLowerCase();
  const isTouched = useRef(false);
  return (
    <View>
      <CheckboxRow
        centerVertical
        text={name}
        textStyle={styles.name}
        style={styles.row}
        getValue={() => isChosen}
        onPress={() => {
          isTouched.current = true;
          onChange({ isChosen: !isChosen });
        }}
        addContent={
          isChosen && type.allow_custom_amount ? (
            <Amount
              name={`${name}: ${t.text("submit.amount")}`}
              amount={amount}
              // Only after the box was ticked here, not when the user comes back to this step.
              asksAtOnce={isTouched.current && amount === 0}
              isMissing={fault === "amount"}
              isWrong={fault === "amount" || isTooMuch(type.id, amount)}
              onChange={(more) => onChange({ amount: more })}
            />
          ) : undefined
        }
      />
      {fault === "amount" && (
        <Text kind="small" role="alert" colour="red" style={styles.wrong}>
          {t.text("submit.errors.wrong_value")}
        </Text>
      )}
      {isChosen && type.allow_custom_input && (
        <>
          <TextField
            value={description}
            placeholder={t.text("submit.descr_hint")}
            error={fault === "description" && t.text("submit.errors.no_descr")}
            onChange={(text) => onChange({ description: text })}
          />
          <Text kind="small" style={styles.note}>
            {t.text("submit.descr_hint_2")}
          </Text>
        </>
      )}
    </View>
  );
}

interface AmountProps {
  name: string;
  amount: number;
  asksAtOnce: boolean;
  isMissing: boolean;
  isWrong: boolean;
  onChange: (amount: number) => void;
}

function Amount({ name, amount, asksAtOnce, isMissing, isWrong, onChange }: AmountProps) {
  const field = useRef<TextInput>(null);
  useErrorInSight(field, isMissing ? name : "");
  const { fontColors, shapes } = useCurrentTheme().themeStyles;
  const colours = { color: fontColors.light, borderColor: isWrong ? fontColors.red : shapes.blueBorderColor };
  return (
    <TextInput
      ref={field}
      {...named(name)}
      style={[styles.amount, colours]}
      value={amount > 0 ? String(amount) : ""}
      autoFocus={asksAtOnce}
      keyboardType="number-pad"
      maxLength={3}
      allowFontScaling={false}
      onChangeText={(text) => onChange(Number.parseInt(text, 10) || 0)}
    />
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 48, marginBottom: 0 },
  name: { fontSize: 16, lineHeight: 21, paddingVertical: 8 },
  amount: {
    width: 64,
    height: 44,
    marginLeft: "auto",
    paddingVertical: 0,
    borderWidth: 1,
    borderRadius: 10,
    textAlign: "center",
    fontFamily: "overpassregular",
    fontSize: 16,
  },
  wrong: { marginBottom: 10, textAlign: "right" },
  note: { marginBottom: 10 },
});
