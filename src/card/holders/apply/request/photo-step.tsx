import { useState } from "react";
import { Image, StyleSheet, View } from "react-native";
import { agreementAt } from "@/services/agreements";
import { hasConsented } from "@/services/consents";
import { useCurrentTheme, useLang, useProfile } from "@/services/context";
import { askForCamera, getPhoto, type Photo } from "@/services/photos";
import { AppButton } from "@/ui/button/app-button";
import { Pressable } from "@/ui/button/pressable";
import { CheckboxRow } from "@/ui/form/checkbox-row";
import { FormScroll } from "@/ui/form/form-scroll";
import { StepProgress } from "@/ui/form/step-progress";
import { useConsents } from "@/ui/form/use-consents";
import { Icon } from "@/ui/icon";
import { useFocusOnMount } from "@/ui/screen/focus";
import { useScreen } from "@/ui/screen/use-screen";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import type { StepProps } from "./application";
import { explanation } from "./explanations";
import { boxes, forCard } from "./photo";
import { apply } from "./sending";

/** The photo and the rules. The button sends the application. */
export function PhotoStep(props: StepProps) {
  const { person, form } = props;
  const { t } = useLang("cards");
  const { name, setAlert } = useScreen();
  const { reloadProfile } = useProfile();
  // Loads in the background: accepting rules again that were accepted before does no harm.
  const consents = useConsents(person.person_id, { isQuiet: true });
  /** The picked file, shown until the photo is ready to be sent. */
  const [picked, setPicked] = useState<string>();
  const [isAdding, setAdding] = useState(false);
  const { photo, hasReadRules } = form.values;
  useFocusOnMount();

  const pick = async (from: "camera" | "library") => {
    if (from === "camera" && !(await askForCamera(name, t))) return;
    const read = (file: Photo) => {
      setPicked(file.uri);
      return forCard(file);
    };
    const chosen = await getPhoto(from, read, boxes[from]);
    if (chosen) form.set({ photo: chosen });
    setPicked(undefined);
  };
  const add = async (from: "camera" | "library") => {
    setAdding(true);
    await pick(from).finally(() => setAdding(false));
  };

  const submit = async () => {
    if (!photo)
      return setAlert({
        alertTitle: t.text("CARDS_SUBMIT_REQUEST_PICTURE_ERROR_TITLE", "alerts"),
        alert: t.text("CARDS_SUBMIT_REQUEST_PICTURE_ERROR", "alerts"),
      });
    const problem = await apply(t, props, hasConsented(consents.data, "application", 0));
    // The city may have an application that the app doesn't show yet.
    if (problem?.why === "refused") reloadProfile();
  };

  return (
    <FormScroll
      pageStyle={[styles.page, LayoutStyles.get().fieldsContainer]}
      isResting={form.isSending || isAdding}
    >
      <StepProgress current={3} max={3} />
      <PhotoPreview source={picked ?? photo} />
      <View>
        <AppButton
          mode="framed.small"
          text={t.text("photo_pick").toUpperCase()}
          disabled={isAdding || form.isResting}
          onPress={() => add("library")}
        />
        <AppButton
          mode="framed.small"
          text={t.text("photo_make").toUpperCase()}
          disabled={isAdding || form.isResting}
          onPress={() => add("camera")}
        />
      </View>
      <Advice text={t.text("photo_warn")} isWarning />
      <Advice text={t.text("photo_hint")} />
      <Rules isAccepted={hasReadRules} onPress={() => form.set({ hasReadRules: !hasReadRules })} />
      <RequirementsLink />
      <AppButton
        text={t.text("submit_request").toUpperCase()}
        mode={hasReadRules ? "blue" : "disabled"}
        disabled={!hasReadRules || isAdding}
        loading={form.isSending}
        onPress={() => form.send(submit)}
      />
    </FormScroll>
  );
}

/** Two thirds of the printed size. Recordings of the session hide it. */
export function PhotoPreview({ source }: { source: string }) {
  const { t } = useLang("cards");
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <View style={[styles.frame, { backgroundColor: shapes.semitransparentBorder }]}>
      {source ? (
        <Image source={{ uri: source }} style={styles.photo} accessibilityLabel={t.text("photo_preview")} />
      ) : (
        <Icon picture="placeholder/photo" style={styles.empty} tintColor={shapes.skeletonTintColor} />
      )}
    </View>
  );
}

function Advice({ text, isWarning }: { text: string; isWarning?: boolean }) {
  const { fontColors, buttonColors } = useCurrentTheme().themeStyles;
  return (
    <View style={styles.advice}>
      <Icon
        picture="common/info"
        style={styles.sign}
        tintColor={isWarning ? fontColors.red : buttonColors.icons}
      />
      <Text kind="body" style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

function Rules({ isAccepted, onPress }: { isAccepted: boolean; onPress: () => void }) {
  const { t } = useLang("cards");
  const { navigation } = useScreen();
  const [left, link, right] = (["left", "link", "right"] as const).map((part) =>
    t.text(`card_agreement_box_${part}`),
  );
  return (
    <CheckboxRow
      text={`${left}${link}${right}`}
      touchableText={
        <Pressable
          role="link"
          style={styles.text}
          onPress={() => navigation?.navigate("FormattedAgreements", agreementAt("application", 0))}
        >
          <Text kind="small">
            {left}
            <Text colour="blueLight" style={styles.link}>
              {link}
            </Text>
            {right}
          </Text>
        </Pressable>
      }
      getValue={() => isAccepted}
      onPress={onPress}
    />
  );
}

function RequirementsLink() {
  const { t } = useLang("cards");
  const { navigation } = useScreen();
  const { blueLight } = useCurrentTheme().themeStyles.fontColors;
  const text = explanation("map", { title: t.text("title") });
  if (!text) return null;
  return (
    <Pressable
      role="link"
      style={styles.requirements}
      onPress={() => navigation?.navigate("TextReader", text)}
    >
      <Text kind="body" colour="blueLight" style={styles.requirementsText}>
        {t.text("photo_reqs")}
      </Text>
      <Icon picture="common/arrow-right" style={styles.arrow} tintColor={blueLight} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, paddingTop: 16, paddingBottom: 16 },
  frame: {
    alignSelf: "center",
    width: 129.33,
    height: 148,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 10,
    overflow: "hidden",
  },
  photo: { width: "100%", height: "100%" },
  empty: { width: 64, height: 64 },
  advice: { flexDirection: "row", gap: 12 },
  sign: { width: 24, height: 24 },
  text: { flex: 1 },
  link: { textDecorationLine: "underline" },
  requirements: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: 8 },
  requirementsText: { flexShrink: 1 },
  arrow: { width: 16, height: 16 },
});
