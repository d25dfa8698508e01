import { pictures } from "@assets/pictures";
import { Image, StyleSheet, View } from "react-native";
import { Common, type ThemeStyles } from "@/common";
import { useLang } from "@/services/context";
import { outOfReach } from "@/ui/screen/out-of-reach";
import { PageTitle } from "@/ui/screen/page-title";
import { Text } from "@/ui/text";
import { slideLayout } from "./layout";

/** In the order in which they are shown. The texts are numbered in the same order. */
export const slides = [
  "welcome",
  "news",
  "events",
  "announcements",
  "reports",
  "card",
  "weather",
  "visits",
  "school",
  "theme",
  "start",
] as const;

/** Counted from 1. */
export type SlideNumber = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11;

interface Props {
  number: SlideNumber;
  isOnShow: boolean;
  width: number;
  colours: ThemeStyles;
}

export function Slide({ number, isOnShow, width, colours }: Props) {
  const { t } = useLang("onboarding");
  const { textTop, pictureHeight } = slideLayout(width);
  const color = colours.fontColors.onboarding2Light;
  // On its side, the phone shows the whole picture, smaller. Upright, the upper part of its sky may be cut off.
  const picture = Common.isLandscape
    ? ({ top: 0, height: textTop, resizeMode: "contain" } as const)
    : ({ top: textTop - pictureHeight, height: pictureHeight, resizeMode: "cover" } as const);
  return (
    <View style={{ width, height: "100%" }} {...outOfReach(!isOnShow)}>
      <Image
        source={pictures[`onboarding/${slides[number - 1] ?? "start"}`]}
        resizeMode={picture.resizeMode}
        style={[styles.picture, { width, top: picture.top, height: picture.height }]}
        aria-hidden
      />
      <View style={[styles.words, { top: textTop, width }]}>
        <PageTitle isOnShow={isOnShow} style={[styles.title, { color }]}>
          {t.text(`title${number}`)}
        </PageTitle>
        <Text style={[styles.text, { color }]}>{t.text(`text${number}`)}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { position: "absolute", left: 0 },
  words: { position: "absolute", paddingHorizontal: 15 },
  title: { fontFamily: "overpassbold", fontSize: 23, lineHeight: 35, textAlign: "center" },
  text: { fontSize: 16, lineHeight: 24, textAlign: "center" },
});
