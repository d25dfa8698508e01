import { type ReactNode, useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { settings } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { openLink } from "@/services/links";
import { AppButton } from "@/ui/button/app-button";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import type { LatLng } from "@/ui/map";
import { Text } from "@/ui/text";
import { appsOnPhone, linkTo } from "./other-apps";
import { aboutPlace, type ParkingPlace } from "./places";

interface Props {
  place: ParkingPlace;
  own?: LatLng;
  /** Called when this app is chosen. */
  onStay: () => void;
  onClose: () => void;
}

/** Chooses the app that shows the way: this one, or another navigation app on the phone. */
export function AppChooser({ place, own, onStay, onClose }: Props) {
  const { t } = useLang("transport");
  const { shapes, buttonColors } = useCurrentTheme().themeStyles;
  const [apps, setApps] = useState<Awaited<ReturnType<typeof appsOnPhone>>>([]);
  useEffect(() => {
    appsOnPhone().then(setApps);
  }, []);
  const street = aboutPlace(place).Ulica;
  return (
    <View style={styles.layer}>
      <View
        style={[
          styles.card,
          { backgroundColor: shapes.backgroundColor, borderColor: buttonColors.noticeable },
        ]}
      >
        <Text kind="heading">{t.text("message")}</Text>
        <Text kind="body">{t.text("select_nav")}</Text>
        <ScrollView style={styles.list}>
          <Row
            title={t.text("native_nav")}
            icon={<Icon picture="transport/parking" style={styles.own} />}
            onPress={onStay}
          />
          {apps.map((app) => (
            <Row
              key={app.title}
              title={app.title}
              icon={<Text kind="heading">{app.title[0]}</Text>}
              onPress={() => {
                onClose();
                // With the city, since other cities have a street of that name too.
                const name = street && `${street}, ${settings.cityName}, Poland`;
                const address = linkTo(app, place.location, name, own);
                openLink(address, `${app.prefix.split(":")[0]}:`);
              }}
            />
          ))}
        </ScrollView>
        <AppButton mode="framed" text={t.text("cancel", "common")} onPress={onClose} />
      </View>
    </View>
  );
}

function Row({ title, icon, onPress }: { title: string; icon: ReactNode; onPress: () => void }) {
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <Pressable role="button" onPress={onPress} style={styles.row}>
      <View style={[styles.icon, { backgroundColor: shapes.semitransparentBorder }]} aria-hidden>
        {icon}
      </View>
      <Text kind="body" style={styles.title}>
        {title}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    padding: 24,
    backgroundColor: "rgba(0, 0, 0, 0.5)",
  },
  card: {
    width: "100%",
    maxHeight: "100%",
    gap: 10,
    padding: 16,
    borderWidth: 2,
    borderRadius: 20,
    borderBottomRightRadius: 0,
  },
  list: { flexGrow: 0, flexShrink: 1 },
  row: { minHeight: 66, flexDirection: "row", alignItems: "center", gap: 14 },
  icon: { width: 50, height: 50, alignItems: "center", justifyContent: "center", borderRadius: 12 },
  own: { width: 30, height: 30 },
  title: { flex: 1 },
});
