import { ScrollView, StyleSheet, View } from "react-native";
import { Common, settings } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { usePictureSource } from "@/services/display";
import { openLink } from "@/services/links";
import { AppButton } from "@/ui/button/app-button";
import { Pressable } from "@/ui/button/pressable";
import { Icon } from "@/ui/icon";
import { openGallery } from "@/ui/media";
import { PlaceholderImage } from "@/ui/picture/remote-image";
import { Separator } from "@/ui/separator";
import { Text } from "@/ui/text";
import { aboutPlace, type ParkingPlace, streetOf } from "./places";

interface Props {
  place: ParkingPlace;
  isDriving: boolean;
  isStarting: boolean;
  onShowSpaces: () => void;
  onDrive: () => void;
  onStop: () => void;
}

/** The details of a place: its width, whether the kerb is lowered, and pictures. */
export function PlaceDetails({ place, isDriving, isStarting, onShowSpaces, onDrive, onStop }: Props) {
  const { t } = useLang("transport");
  const { fontColors } = useCurrentTheme().themeStyles;
  const about = aboutPlace(place);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View>
        <Text kind="small">{t.text("address")}</Text>
        <Text kind="heading">{streetOf(place)}</Text>
      </View>
      <Separator />
      <View style={styles.cells}>
        <View style={styles.cell}>
          <Text kind="title" role="none" colour={place.free > 0 ? "green" : "red"}>
            {`${place.free}/${place.spaces.length}`}
          </Text>
          <Text kind="small">{t.text("free_places")}</Text>
        </View>
        <View style={styles.cell}>
          <View style={styles.hours}>
            <Icon picture="common/clock" style={styles.clock} tintColor={fontColors.light} />
            <Text kind="body" style={styles.grow}>
              {about["Godziny otwarcia"]}
            </Text>
          </View>
          <Text kind="small">{t.text("open_hours")}</Text>
        </View>
      </View>
      <Separator />
      <View>
        {isDriving ? (
          <AppButton key="stop" mode="red" text={t.text("stop_navigate")} onPress={onStop} />
        ) : (
          <>
            <AppButton text={t.text("navigate_to")} loading={isStarting} onPress={onDrive} />
            <AppButton mode="framed" text={t.text("show_parking_places")} onPress={onShowSpaces} />
          </>
        )}
      </View>
      <Separator />
      <Text kind="heading">{t.text("parking_description")}</Text>
      <Text kind="body">{about["Opis Parkingu"]}</Text>
      <Separator />
      <Text kind="heading">{t.text("gallery")}</Text>
      <Gallery addresses={about.Galeria} />
      {about.SV && <StreetView address={about.SV} />}
      <Text kind="small">{t.text("street_view_hint")}</Text>
    </ScrollView>
  );
}

const MARGIN = 20;

function Gallery({ addresses = "" }: { addresses?: string }) {
  const { t } = useLang("common");
  const sourceOf = usePictureSource();
  const width = Common.scaleWidth - 2 * MARGIN;
  const gallery = addresses
    .split(",")
    .map((address) => ({ name: address.trim() }))
    .filter(({ name }) => name);
  return (
    <ScrollView horizontal pagingEnabled showsHorizontalScrollIndicator={false}>
      {gallery.map(({ name }, index) => (
        <Pressable
          key={name}
          role="button"
          aria-label={t.text("acc_picture")}
          onPress={() => openGallery({ gallery, index })}
        >
          <PlaceholderImage
            source={sourceOf(name)}
            style={{ width, height: (width * 9) / 16, borderRadius: 8 }}
          />
        </Pressable>
      ))}
    </ScrollView>
  );
}

/** The picture is twice as wide as high. Enlarging it cuts off sky and ground, and leaves more width to swipe through. */
const ENLARGED = 1.6;

/** A panorama of the street. Swiping looks around. */
function StreetView({ address }: { address: string }) {
  const { t } = useLang("transport");
  const { sign, provider, home, terms, report } = settings.streetView;
  const height = 0.67 * (Common.scaleWidth - 2 * MARGIN);
  return (
    <>
      <Text kind="heading">{t.text("street_view")}</Text>
      <View>
        <ScrollView horizontal style={{ height }} showsHorizontalScrollIndicator={false}>
          <PlaceholderImage
            source={{ uri: address }}
            label={t.text("street_view")}
            style={{
              width: 2 * ENLARGED * height,
              height: ENLARGED * height,
              top: ((1 - ENLARGED) / 2) * height,
            }}
          />
        </ScrollView>
        <Text weight="semibold" style={styles.sign}>
          {sign}
        </Text>
        <View style={styles.links}>
          {[
            [provider, home],
            ["Terms of Use", terms],
            ["Report a problem", report],
          ].map(([text, page]) => (
            <Text key={text} role="link" onPress={() => page && openLink(page)} style={styles.link}>
              {text}
            </Text>
          ))}
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: 14, padding: MARGIN, paddingBottom: 100 },
  cells: { flexDirection: "row", gap: 10 },
  cell: { flex: 1, justifyContent: "space-between", gap: 4 },
  hours: { flex: 1, flexDirection: "row", alignItems: "center", gap: 8 },
  clock: { width: 20, height: 20 },
  grow: { flex: 1 },
  sign: {
    position: "absolute",
    left: 8,
    bottom: 4,
    pointerEvents: "none",
    fontSize: 18,
    color: "#ffffff",
    textShadowColor: "#000000",
    textShadowRadius: 4,
  },
  links: { position: "absolute", right: 0, bottom: 0, flexDirection: "row" },
  link: {
    paddingHorizontal: 6,
    paddingVertical: 4,
    fontSize: 10,
    color: "#ffffff",
    backgroundColor: "rgba(0, 0, 0, 0.5)",
  },
});
