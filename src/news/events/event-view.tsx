import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { cityRegion } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { openLink } from "@/services/links";
import { sayServiceIsOff } from "@/services/location";
import { prepareUrl } from "@/services/text";
import { askBeforeOpening, HtmlRenderer } from "@/ui/html";
import type { LatLng } from "@/ui/map";
import { PlaceOnMap, usePlaceControls } from "@/ui/map/place-map";
import { outOfReach } from "@/ui/screen/out-of-reach";
import { useBack, useScreen } from "@/ui/screen/use-screen";
import { useDistance } from "@/ui/screen/way";
import { Separator } from "@/ui/separator";
import { sharedStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { GalleryThumbButton } from "../articles/gallery-thumb";
import { PictureHeader, PlaceButton, ShareButton, StarButton } from "../articles/picture-header";
import { Line, Origin, PostTitle } from "../articles/post-lines";
import { categoriesOf, dateOf, type Event, hoursOf, locationOf } from "./event";

/** All about one event. Its map covers the rest. */
export function EventView({ event, isOnShow }: { event: Event; isOnShow: boolean }) {
  const [isMap, setMap] = useState(false);
  const location = locationOf(event);
  /** Kept here, so that the map looks the same when it is opened again. */
  const controls = usePlaceControls(location ?? cityRegion);
  return (
    <>
      <View style={sharedStyles.container} {...outOfReach(isMap)}>
        <About event={event} isOnShow={isOnShow} onMap={location && (() => setMap(true))} />
      </View>
      {isMap && location && <Where {...{ event, location, controls }} onClose={() => setMap(false)} />}
    </>
  );
}

interface AboutProps {
  event: Event;
  isOnShow: boolean;
  onMap?: () => void;
}

function About({ event, isOnShow, onMap }: AboutProps) {
  const { t, tf } = useLang("events");
  const { shapes } = useCurrentTheme().themeStyles;
  const { name, leave } = useScreen();
  const isFree = event.is_free;
  return (
    <ScrollView style={{ backgroundColor: shapes.backgroundColor }}>
      <PictureHeader image={event.image} onClose={leave}>
        <StarButton list="FAVORITES_EVENTS" id={event.id} />
        <ShareButton post={event} />
        <PlaceButton onPress={onMap} />
      </PictureHeader>
      <View style={styles.text}>
        <PostTitle isOnShow={isOnShow}>{tf(event, "title")}</PostTitle>
        <Text kind="small">{categoriesOf(event, t)}</Text>
        <Separator />
        <Line icon="common/calendar">{dateOf(event, t)}</Line>
        <Line icon="common/clock">{hoursOf(event)}</Line>
        <Line icon="common/location">{event.place}</Line>
        {isFree && <Line icon="menu/card-ticket">{t.text("free_enter")}</Line>}
        <Separator />
        <HtmlRenderer html={withoutEmptyLists(tf(event, "content"))} setQuestion={askBeforeOpening(name)} />
        <GalleryThumbButton gallery={event.gallery} />
        <Origin post={event} />
        {isFree && (
          <View style={styles.tickets}>
            <Separator />
            <Text kind="heading">{t.text("tickets")}</Text>
            <Tickets address={event.tickets} />
          </View>
        )}
      </View>
    </ScrollView>
  );
}

/** Some free events want a ticket too. */
function Tickets({ address }: { address: string | undefined }) {
  const { t } = useLang("events");
  if (!address) return <Text kind="body">{t.text("free")}</Text>;
  return (
    <Text
      kind="body"
      role="link"
      colour="blueLight"
      style={styles.link}
      onPress={() => void openLink(prepareUrl(address))}
    >
      {t.text("buy_ticket")}
    </Text>
  );
}

/** The editors' tool leaves lists that contain only another list. */
const withoutEmptyLists = (html?: string | null) => html?.replace(/<ul>(\s?<ul>)+/g, "<ul>");

interface WhereProps {
  event: Event;
  location: LatLng;
  controls: ReturnType<typeof usePlaceControls>;
  onClose: () => void;
}

function Where({ event, location, controls, onClose }: WhereProps) {
  const { tf } = useLang();
  const { name } = useScreen();
  useBack(onClose);
  return (
    <View style={StyleSheet.absoluteFill}>
      <PlaceOnMap
        controls={controls}
        distance={useDistance(location)}
        name={tf(event, "title") ?? ""}
        address={event.place}
        location={location}
        onClose={onClose}
        onServiceOff={() =>
          sayServiceIsOff("EVENTS_MAP_SERVICE_LOCATION_ERROR", "events-map-service-location", name)
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  text: { gap: 12, padding: 20, paddingBottom: 60 },
  tickets: { gap: 12, marginTop: 20, alignItems: "center" },
  link: { padding: 12, textDecorationLine: "underline" },
});
