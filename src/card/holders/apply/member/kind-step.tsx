import { pictures } from "@assets/pictures";
import { Image, StyleSheet, View } from "react-native";
import type { TextKey } from "@/i18n";
import { useCurrentTheme, useLang } from "@/services/context";
import { Pressable } from "@/ui/button/pressable";
import { RadioRow } from "@/ui/form/radio-row";
import { StepPage } from "@/ui/form/step-page";
import { Text } from "@/ui/text";
import { isChild, type Kind, roadOf, type StepProps } from "./member";

const kinds = {
  man: { picture: "account/man", group: "invite_adult" },
  woman: { picture: "account/woman", group: "invite_adult" },
  daughter: { picture: "account/girl", group: "child" },
  son: { picture: "account/boy", group: "child" },
} as const satisfies Record<Kind, { picture: keyof typeof pictures; group: TextKey<"cards"> }>;

/** Whether a new adult, a child or somebody with an account joins the family. */
export function KindStep({ form }: StepProps) {
  const { t } = useLang("cards");
  const { kind, hasAccount } = form.values;
  const next = roadOf(form.values) === "invitation" ? "invitation" : "declarations";
  return (
    <StepPage onNext={kind && (() => form.go(next))}>
      <Text kind="title" style={styles.title}>
        {t.text("add_person1")}
      </Text>
      <View role="radiogroup" style={styles.kinds}>
        {(Object.keys(kinds) as Kind[]).map((one) => (
          <KindPicture
            key={one}
            kind={one}
            isChosen={one === kind}
            isFaint={kind !== undefined && one !== kind}
            onChoose={() => form.set({ kind: one })}
          />
        ))}
      </View>
      {kind && isChild(form.values) && (
        <RadioRow mode="only" value={1} selectedValue={1} text={t.text("add_child_to_acc")} />
      )}
      {kind && !isChild(form.values) && (
        <View role="radiogroup">
          <RadioRow
            mode="up"
            value={hasAccount}
            selectedValue={false}
            text={t.text("create_new_acc")}
            onChange={() => form.set({ hasAccount: false })}
          />
          <RadioRow
            mode="down"
            value={hasAccount}
            selectedValue={true}
            text={t.text("attach")}
            onChange={() => form.set({ hasAccount: true })}
          />
        </View>
      )}
    </StepPage>
  );
}

interface PictureProps {
  kind: Kind;
  isChosen: boolean;
  /** Another one is chosen. */
  isFaint: boolean;
  onChoose: () => void;
}

function KindPicture({ kind, isChosen, isFaint, onChoose }: PictureProps) {
  const { t } = useLang("cards");
  const { shapes, fontColors } = useCurrentTheme().themeStyles;
  const { picture, group } = kinds[kind];
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      aria-label={`${t.text(group)} - ${t.text(kind)}`}
      onPress={onChoose}
      style={styles.kind}
    >
      <Image
        source={pictures[picture]}
        style={[
          styles.picture,
          { borderColor: isChosen ? shapes.activityColor : "transparent" },
          isFaint && styles.faint,
        ]}
        aria-hidden
      />
      <Text kind="small" style={{ color: isChosen ? fontColors.blueLight : fontColors.light }}>
        {t.text(kind)}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 14, textAlign: "center" },
  kinds: { flexDirection: "row", justifyContent: "space-between", marginTop: 30, marginBottom: 30 },
  kind: { alignItems: "center", gap: 8 },
  picture: { width: 64, height: 64, borderWidth: 3, borderRadius: 32 },
  faint: { opacity: 0.6 },
});
