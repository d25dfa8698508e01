/*
 * Draws the section for picture quality and text size. Both values are read through `useCommon`
 * instead of being handed in, while changes go out through the props. The sliders report on
 * release only, so a drag doesn't change anything until it ends.
 */
import { StyleSheet, View } from "react-native";
import { useCommon } from "@/common";
import { Slider } from "@/platform/slider";
import { useCurrentTheme, useLang } from "@/services/context";
import { getFontSizeStyle } from "@/services/display";
import { Text } from "@/ui/text";
import { Label, Section } from "./parts";

interface Props {
  onImageQuality: (quality: number) => void;
  onFontSize: (size: number) => void;
}

/** The sharpness of pictures, and the size of texts. */
export function Reading({ onImageQuality, onFontSize }: Props) {
  const { t } = useLang("settings");
  const { buttonColors } = useCurrentTheme().themeStyles;
  // At zero or below the slider is left out, as its range starts at 1; the three names above it
  // stay.
  const imageQuality = useCommon((common) => common.imageQuality);
  // At zero or below the number and the slider are left out, but the sample is still drawn. It
  // takes this same size, so it shows a new one after the release.
  const fontSize = useCommon((common) => common.fontSize);
  return (
    <Section title={t.text("interface")}>
      <Label>{t.text("photo_q")}</Label>
      <View style={styles.stops}>
        {(["photo_q1", "photo_q2", "photo_q3"] as const).map((quality) => (
          <Text key={quality} colour="light" style={styles.stop}>
            {t.text(quality)}
          </Text>
        ))}
      </View>
      {imageQuality > 0 && (
        <Slider
          label={t.text("photo_q")}
          value={imageQuality}
          min={1}
          max={3}
          onRelease={onImageQuality}
          colour={buttonColors.icons}
        />
      )}
      <Label>{t.text("font_size")}</Label>
      {fontSize > 0 && (
        <>
          <Text weight="bold" colour="light" style={styles.size}>
            {fontSize}pt
          </Text>
          <Slider
            label={t.text("font_size")}
            value={fontSize}
            min={12}
            max={25}
            onRelease={onFontSize}
            colour={buttonColors.icons}
          />
        </>
      )}
      <Text colour="light" style={[styles.sample, getFontSizeStyle(fontSize)]}>
        {t.text("text")}
      </Text>
    </Section>
  );
}

/**
 * `space-between` spreads the three names over the full width, in the order of the slider's values
 * 1, 2 and 3.
 */
const styles = StyleSheet.create({
  stops: { flexDirection: "row", justifyContent: "space-between", marginTop: 8 },
  stop: { fontSize: 14 },
  size: { marginTop: 8, fontSize: 16, textAlign: "center" },
  sample: { marginTop: 10 },
});
