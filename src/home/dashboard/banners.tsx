import { Image, StyleSheet, View } from "react-native";
import { Common, settings } from "@/common";
import { useLang } from "@/services/context";
import { openLink } from "@/services/links";
import type { Banner } from "@/services/startup-data";
import { Pressable } from "@/ui/button/pressable";
import { MARGIN, TileRow } from "./tile-row";

/** The height of the city's banners, as a share of their width. */
const HEIGHT = 20 / 33;

/** The city sends no name along: the last part of the address says what it leads to. */
const subjectOf = (url: string) => url.split(/[?#]/)[0]?.split("/").findLast(Boolean)?.replaceAll("-", " ");

export function Banners({ banners }: { banners: Banner[] }) {
  const { t } = useLang("main");
  const width = Common.scaleWidth - 2 * MARGIN;
  const size = { width, height: Math.round(width * HEIGHT) };
  return (
    <View style={styles.row}>
      <TileRow
        items={banners}
        width={width}
        keyOf={({ image }) => image}
        draw={({ url, image }) => (
          <Pressable
            role={url ? "link" : "img"}
            aria-label={[t.text("acc_banner"), url && subjectOf(url)].filter(Boolean).join(": ")}
            disabled={!url}
            onPress={() => url && openLink(url)}
            style={[styles.banner, size]}
          >
            <Image source={{ uri: settings.web + image }} style={size} resizeMode="stretch" />
          </Pressable>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginTop: 20 },
  banner: { borderRadius: 20, overflow: "hidden" },
});
