/*
 * Draws the page that offers an update, or the one that says the app is current. The update itself
 * is left to `installUpdate`; the state here only tells whether it is running. Both cases share
 * the layout of `Page` and differ in texts and buttons, and both can be left through `onBack`.
 */
import { pictures } from "@assets/pictures";
import { type ReactNode, useState } from "react";
import { Image, ScrollView, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useLang } from "@/services/context";
import { AppButton } from "@/ui/button/app-button";
import { Ground } from "@/ui/screen/ground";
import { useBack, useIsThere } from "@/ui/screen/use-screen";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { installUpdate } from "./install";

interface Props {
  /** The app's page in the store. */
  url: string;
  isUpdateAvailable: boolean;
  /** The user doesn't want the update, or there is none. */
  onBack: () => void;
}

/** Offers the newer version that the store has, or says that there is none. */
export function UpdateOffer({ url, isUpdateAvailable, onBack }: Props) {
  const { t } = useLang("about");
  const [updating, setUpdating] = useState(false);
  const isThere = useIsThere();
  useBack(onBack);

  // The `await` keeps the button loading for as long as `installUpdate` runs; without it the flag
  // would be cleared at once.
  const update = async () => {
    setUpdating(true);
    await installUpdate(url, isThere);
    setUpdating(false);
  };

  if (!isUpdateAvailable)
    return (
      <Page title={t.text("update.is_actual")} text={t.text("update.no_newer_versions")}>
        <AppButton text={t.text("back", "common").toUpperCase()} onPress={onBack} />
      </Page>
    );
  return (
    <Page title={t.text("update.actualize")} text={`${t.text("update.new_version")} GooglePlay`}>
      <AppButton text={t.text("update.get_update")} onPress={update} loading={updating} />
      <AppButton mode="framed" text={t.text("update.not_now")} onPress={onBack} />
    </Page>
  );
}

interface PageProps {
  title: string;
  text: string;
  /** The buttons. */
  children: ReactNode;
}

function Page({ title, text, children }: PageProps) {
  // The picture keeps its ratio of 1024 to 742 and takes the smaller of two heights: what the
  // width allows, less a margin of 10, and what leaves 400 for the texts and buttons. At 360 by
  // 800 the width decides, giving about 254 high and 350 wide. At 360 by 600 the height decides,
  // giving 200 high and about 276 wide.
  const height = Math.min((742 / 1024) * (Common.scaleWidth - 10), Common.scaleHeight - 400);
  return (
    <Ground>
      <ScrollView contentContainerStyle={styles.page}>
        <Image
          source={pictures["scene/update"]}
          style={{ width: (height * 1024) / 742, height, marginTop: 40 }}
          accessible={false}
        />
        <Text role="heading" colour="blueLight" style={styles.title}>
          {title}
        </Text>
        <Text colour="light" style={styles.text}>
          {text}
        </Text>
        <View style={[styles.buttons, LayoutStyles.get().fieldsContainer]}>{children}</View>
      </ScrollView>
    </Ground>
  );
}

/**
 * `flexGrow` lets the content fill a tall screen, which gives the buttons' automatic top margin
 * room to push them to the bottom. On a short screen the page scrolls instead.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: "center" },
  title: {
    marginTop: 25,
    paddingHorizontal: 20,
    fontSize: 18,
    textAlign: "center",
  },
  text: {
    marginTop: 15,
    marginBottom: 20,
    paddingHorizontal: 20,
    fontSize: 16,
    lineHeight: 25,
    textAlign: "center",
  },
  buttons: { marginTop: "auto", marginBottom: 40 },
});
