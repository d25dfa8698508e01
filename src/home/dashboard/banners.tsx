import { Image, StyleSheet, View } from "react-native";
import { Common, settings } from "@/common";
import { useLang } from "@/services/context";
import { openLink } from "@/services/links";
import { Pressable } from "@/ui/button/pressable";
import type { Banner } from "./posts";
import { MARGIN, TileRow } from "./tile-row";

export function Banners({ banners }: { banners: Banner[] }) {
  const { t } = useLang("main");
  const width = Common.scaleWidth - 2 * MARGIN;
  return (
    <View style={styles.row}>
      <TileRow
        items={banners}
        width={width}
        keyOf={({ image }) => image}
        draw={({ url, image }) => (
          <Pressable
            role="link"
            aria-label={t.text("acc_banner")}
            onPress={() => openLink(url)}
            style={[styles.banner, { width }]}
          >
            <Image
              source={{ uri: settings.web + image }}
              style={{ width, height: 200 }}
              resizeMode="stretch"
            />
          </Pressable>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginTop: 20 },
  banner: { height: 200, borderRadius: 20, overflow: "hidden" },
});
