import type { PictureName } from "@assets/pictures";
import { type ReactNode, useState } from "react";
import { StyleSheet, TextInput, View } from "react-native";
import type { TextKey } from "@/i18n";
import { useCurrentTheme, useLang } from "@/services/context";
import { Toggle } from "@/ui/form/toggle";
import { Icon } from "@/ui/icon";
import { FilterForm } from "@/ui/list/filter-form";
import { Separator } from "@/ui/separator";
import { Text } from "@/ui/text";
import { named } from "@/ui/text-field";
import type { Filter } from "./animal";

type Key = TextKey<"animals">;

interface Props {
  onFilter: (filter: Filter) => void;
  onClear: () => void;
}

/** Filters animals. Nothing applies before the button is pressed. */
export function AnimalFilterForm({ onFilter, onClear }: Props) {
  const { t } = useLang("animals");
  const [edited, setEdited] = useState<Filter>({});
  const edit = (change: Filter) => setEdited((now) => ({ ...now, ...change }));
  const flip = (field: Exclude<keyof Filter, "ageFrom" | "ageTo">) => ({
    isOn: Boolean(edited[field]),
    onPress: () => edit({ [field]: !edited[field] }),
  });
  /** Only one of these can be on. */
  const type = (field: "dog" | "cat" | "senior") => ({
    isOn: Boolean(edited[field]),
    caption: t.text(field),
    onPress: () => edit({ dog: false, cat: false, senior: false, [field]: !edited[field] }),
  });
  const age = (field: "ageFrom" | "ageTo", label: "from" | "to") => (
    <Age
      label={t.text(label)}
      value={`${edited[field] ?? ""}`}
      onChange={(text) => edit({ [field]: text })}
    />
  );
  const clear = () => {
    setEdited({});
    onClear();
  };
  return (
    <FilterForm onFilter={() => onFilter(edited)} onClear={clear}>
      <Text kind="heading" style={styles.title}>
        {t.text("search")}
      </Text>
      <Row label="type1">
        <Choice picture="dog" {...type("dog")} />
        <Choice picture="cat" {...type("cat")} />
        <Choice picture="senior" {...type("senior")} />
      </Row>
      <Row label="sex">
        <Choice picture="female" label={`${t.text("dogw")}, ${t.text("catw")}`} {...flip("female")} />
        <Choice picture="male" label={`${t.text("dog")}, ${t.text("cat")}`} {...flip("male")} />
      </Row>
      <Row label="age1">
        {age("ageFrom", "from")}
        {age("ageTo", "to")}
      </Row>
      <Row label="size1">
        <Choice picture="any" size={22} label={t.text("acc_small")} {...flip("small")} />
        <Choice picture="any" size={30} label={t.text("acc_medium")} {...flip("medium")} />
        <Choice picture="any" size={40} label={t.text("acc_large")} {...flip("large")} />
      </Row>
      <Row label="activity">
        <Choice picture="calm" label={t.text("acc_calm")} {...flip("calm")} />
        <Choice picture="active" label={t.text("acc_active")} {...flip("active")} />
      </Row>
    </FilterForm>
  );
}

function Row({ label, children }: { label: Key; children: ReactNode }) {
  const { t } = useLang("animals");
  return (
    <>
      <Separator />
      <View style={styles.row}>
        <Text kind="small" style={styles.label}>
          {t.text(label)}
        </Text>
        <View style={styles.choices}>{children}</View>
      </View>
    </>
  );
}

interface ChoiceProps {
  picture: "dog" | "cat" | "senior" | "female" | "male" | "any" | "calm" | "active";
  isOn: boolean;
  onPress: () => void;
  caption?: string;
  /** For screen readers, if the picture says more than the text. */
  label?: string;
  size?: number;
}

function Choice({ picture, isOn, onPress, caption, label = caption, size = 34 }: ChoiceProps) {
  const { iconsSelectable, iconsSelectableSelected } = useCurrentTheme().themeStyles.buttonColors;
  const name: PictureName = `animals/${picture}`;
  return (
    <Toggle role="checkbox" checked={isOn} label={label} onPress={onPress} style={styles.choice}>
      <Icon
        picture={name}
        style={{ width: size, height: size }}
        tintColor={isOn ? iconsSelectableSelected : iconsSelectable}
      />
      {caption && (
        <Text colour="light" style={styles.caption}>
          {caption}
        </Text>
      )}
    </Toggle>
  );
}

interface AgeProps {
  label: string;
  value: string;
  onChange: (text: string) => void;
}

function Age({ label, value, onChange }: AgeProps) {
  const { t } = useLang("animals");
  const { fontColors, shapes } = useCurrentTheme().themeStyles;
  return (
    <View style={styles.age}>
      <Text kind="small">{label}</Text>
      <TextInput
        allowFontScaling={false}
        {...named(`${t.text("age1")} ${label}`)}
        value={value}
        onChangeText={(text) => onChange(text.trim())}
        autoCapitalize="none"
        style={[styles.years, { color: fontColors.light, borderColor: shapes.blueBorderColor }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginVertical: 12, textAlign: "center" },
  row: { minHeight: 66, flexDirection: "row", alignItems: "center", gap: 16 },
  label: { width: 80, textAlign: "right" },
  choices: { flex: 1, flexDirection: "row", justifyContent: "space-around", alignItems: "center" },
  choice: { minWidth: 56, minHeight: 48, alignItems: "center", justifyContent: "center" },
  caption: { fontSize: 12, lineHeight: 15 },
  age: { flexDirection: "row", alignItems: "center", gap: 8 },
  years: {
    width: 56,
    height: 40,
    borderWidth: 1,
    borderRadius: 8,
    paddingVertical: 0,
    paddingHorizontal: 8,
    textAlign: "center",
    fontFamily: "overpassregular",
    fontSize: 16,
  },
});
