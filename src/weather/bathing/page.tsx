import { Suspense, useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { PictureHeader, PlaceButton } from "@/news";
import { useLang } from "@/services/context";
import { sayServiceIsOff } from "@/services/location";
import { MapInPage } from "@/ui/map-in-page";
import { outOfReach } from "@/ui/out-of-reach";
import { PlaceOnMap, usePlaceControls } from "@/ui/place-map";
import { RoundButton } from "@/ui/round-button";
import { useScreen } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";
import { SiteFacts } from "./facts";
import { useDistances } from "./position";
import { type BathingSite, pictureOf, placeOf } from "./site";

/** The page can be read before the phone is busy with a map, in milliseconds. */
const BEFORE_MAP = 1000;
/** From here on there is a button that leads back to the top. */
const FAR = 100;

/** All about a bathing site, or its map over the whole screen. */
export function SitePage({ site }: { site: BathingSite }) {
  const { t } = useLang("articles");
  const { name, leave } = useScreen();
  const distance = useDistances()(site);
  const controls = usePlaceControls(placeOf(site));
  const page = useRef<ScrollView>(null);
  const [isFar, setFar] = useState(false);
  const [isMap, setMap] = useState(false);
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setReady(true), BEFORE_MAP);
    return () => clearTimeout(timer);
  }, []);
  const height = (Common.scaleHeight - 150) / 2;
  const map = {
    controls,
    name: site.title,
    location: placeOf(site),
    onServiceOff: () =>
      sayServiceIsOff("POOLS_MAP_SERVICE_LOCATION_ERROR", "pools-map-service-location", name),
  };
  return (
    <View style={sharedStyles.container}>
      <ScrollView
        ref={page}
        {...outOfReach(isMap)}
        scrollEventThrottle={64}
        onScroll={({ nativeEvent }) => setFar(nativeEvent.contentOffset.y > FAR)}
      >
        <Suspense fallback={<View style={styles.header} />}>
          <PictureHeader image={pictureOf(site)} onClose={leave}>
            <PlaceButton onPress={() => setMap(true)} />
          </PictureHeader>
        </Suspense>
        <SiteFacts site={site} distance={distance}>
          <View style={[styles.map, { height }]}>
            {isReady && !isMap && <MapInPage {...map} place={map.location} height={height} />}
          </View>
        </SiteFacts>
      </ScrollView>
      {isFar && (
        <RoundButton
          icon="common/arrow-up"
          label={t.text("acc_up")}
          onPress={() => page.current?.scrollTo({ y: 0 })}
          style={styles.up}
        />
      )}
      {isMap && (
        <View style={StyleSheet.absoluteFill}>
          <PlaceOnMap {...map} address={site.address} distance={distance} onClose={() => setMap(false)} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  map: { borderRadius: 14, overflow: "hidden" },
  header: { height: 240 },
  up: { position: "absolute", right: 10, bottom: 10 },
});
