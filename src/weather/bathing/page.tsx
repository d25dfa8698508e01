import { Suspense, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { PictureHeader, PlaceButton } from "@/news";
import { sayServiceIsOff } from "@/services/location";
import { MapInPage } from "@/ui/map/map-in-page";
import { PlaceOnMap, usePlaceControls } from "@/ui/map/place-map";
import { LongPage } from "@/ui/screen/long-page";
import { outOfReach } from "@/ui/screen/out-of-reach";
import { Back, useScreen } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";
import { SiteFacts } from "./facts";
import { useDistances } from "./position";
import { type BathingSite, pictureOf } from "./site";

/** The map waits for so many milliseconds, so that it doesn't keep the phone busy before the page shows. */
const BEFORE_MAP = 1000;

/** All about a bathing site, or its map on the whole screen. */
export function SitePage({ site }: { site: BathingSite }) {
  const { name, leave } = useScreen();
  const distance = useDistances()(site);
  const controls = usePlaceControls(site.center);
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
    location: site.center,
    onServiceOff: () =>
      sayServiceIsOff("POOLS_MAP_SERVICE_LOCATION_ERROR", "pools-map-service-location", name),
  };
  return (
    <View style={sharedStyles.container}>
      <View style={sharedStyles.container} {...outOfReach(isMap)}>
        <LongPage>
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
        </LongPage>
      </View>
      {isMap && (
        <View style={StyleSheet.absoluteFill}>
          <Back onBack={() => setMap(false)} />
          <PlaceOnMap {...map} address={site.address} distance={distance} onClose={() => setMap(false)} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  map: { borderRadius: 14, overflow: "hidden" },
  header: { height: 240 },
});
