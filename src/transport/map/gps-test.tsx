import { pictures } from "@assets/pictures";
import { useEffect, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { addDebugTextSpaced, Common, cityRegion } from "@/common";
import { locationService, type Position } from "@/platform/location";
import { tryEnableGPS } from "@/services/location";
import { AppButton } from "@/ui/button/app-button";
import { type LatLng, MapCamera, MapView, NightMapStyle, regionAt } from "@/ui/map";
import { Back, useScreen } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { AgeField } from "./gps-toolbar";

interface Ages {
  single: number;
  watch: number;
}

/** For developers: shows positions of the phone, single ones and continuous ones, and how long they take. */
export function GpsTest() {
  const { name } = useScreen();
  const [log, setLog] = useState("");
  const [ages, setAges] = useState<Ages>({ single: 30_000, watch: 5000 });
  const [typed, setTyped] = useState<Partial<Ages>>({});
  const [isSettingsOpen, setSettingsOpen] = useState(false);
  const [tracking, setTracking] = useState<"off" | "starting" | "on">("off");
  const [own, setOwn] = useState<LatLng>();
  const [camera] = useState(() => new MapCamera(cityRegion));
  const write = (line: string) => setLog((before) => `${before}${line}\n`);

  /** Writes its lines to the log, each beginning with `mark`. */
  const locate = async (mark: string, tag: string) => {
    const service = await tryEnableGPS({ allowUnifiedError: true, whenFocused: name });
    const refused = service.status ? !(await locationService.askPermission()) && 2 : 1;
    if (refused) {
      write(`${mark}: Permissions fail #${refused}`);
      return "refused";
    }
    const onError = (error: unknown) => write(`${mark}: E: ${inJson(error)}, A: ${ages.single}`);
    const position = await Common.getCurrentPosition(`BusGPSTest.${tag}`, ages.single, onError);
    if (!position) return "unknown";
    write(`${mark}: ${written(position)}, A: ${ages.single}`);
    setOwn(position.coords);
    camera.moveTo(regionAt(position.coords, 15));
    return "found";
  };
  const locateOnce = () => {
    write("Getting single...");
    return locate("S", "singleLocate");
  };

  const wanted = useRef(false);
  const stop = () => {
    if (tracking === "on") write("Stopping watching...");
    wanted.current = false;
    setTracking("off");
  };
  const start = async () => {
    write("Starting watching...");
    wanted.current = true;
    setTracking("starting");
    const outcome = await locate("WS", "onTrackOn");
    if (!wanted.current) return;
    if (outcome === "refused") setTracking("off");
    if (outcome === "found") setTracking("on");
  };
  useEffect(() => {
    if (tracking !== "on") return;
    const onTick = (position: Position) => {
      setOwn(position.coords);
      setLog((before) => `${before}W: ${written(position)}, A: ${ages.watch}\n`);
    };
    return Common.watchPosition("BusGPSTest.tracking", ages.watch, onTick, () => {
      addDebugTextSpaced("tracking cancelled by error");
      setTracking("off");
    });
  }, [tracking, ages.watch]);

  const place = useGliding(own);
  if (isSettingsOpen) {
    const close = () => setSettingsOpen(false);
    const apply = () => {
      setAges({ single: typed.single || ages.single, watch: typed.watch || ages.watch });
      close();
    };
    return (
      <View style={styles.settings}>
        <Back onBack={close} />
        <AgeField of="Single" age={ages.single} onChange={(single) => setTyped({ ...typed, single })} />
        <AgeField of="Watch" age={ages.watch} onChange={(watch) => setTyped({ ...typed, watch })} />
        <AppButton text="OK" onPress={apply} />
        <AppButton text="CANCEL" onPress={close} />
      </View>
    );
  }
  const isTracking = tracking !== "off";
  const openSettings = () => {
    if (isTracking) stop();
    setSettingsOpen(true);
  };
  return (
    <View style={sharedStyles.container}>
      <View style={styles.band}>
        <View style={styles.half}>
          <AppButton mode="blue.little" text="Single Locate" onPress={locateOnce} />
          <AppButton
            key={String(isTracking)}
            mode="blue.little"
            text={`${isTracking ? "Stop" : "Start"} Tracking`}
            onPress={isTracking ? stop : () => void start()}
          />
          <AppButton mode="blue.little" text="Settings" onPress={openSettings} />
        </View>
        <ScrollView style={styles.half}>
          <Text style={styles.log} colour="light">
            {log}
          </Text>
        </ScrollView>
      </View>
      <MapView
        {...camera.map}
        label="gps test"
        style={sharedStyles.container}
        customMapStyle={NightMapStyle}
        maxZoomLevel={30}
        markers={
          place && [
            {
              id: "own",
              coordinate: place,
              pictures: [{ source: pictures["marker/own"] }],
              anchor,
              raised: true,
            },
          ]
        }
      />
    </View>
  );
}

const anchor = { x: 0.5, y: 0.5 };

const rounded = (degrees: number) => Number(degrees.toFixed(7));

/** The coordinates and their accuracy in metres. */
const written = ({ coords: { latitude, longitude, accuracy } }: Position) =>
  [rounded(latitude), rounded(longitude), Math.round(accuracy ?? 0)].join(", ");

/** An error's own fields aren't enumerable, so `JSON.stringify` alone would leave them out. */
const inJson = (error: unknown) =>
  error instanceof Object
    ? JSON.stringify({ ...error, ...("code" in error && { code: error.code }), message: String(error) })
    : JSON.stringify(error);

const GLIDE = 5000;
const STEP = 100;

/** Moves to each new place step by step. */
function useGliding(target: LatLng | undefined) {
  const [place, setPlace] = useState(target);
  const at = useRef(target);
  useEffect(() => {
    if (!target) return;
    const from = at.current ?? target;
    const since = Date.now();
    const go = () => {
      const part = from === target ? 1 : Math.min(1, (Date.now() - since) / GLIDE);
      at.current = {
        latitude: from.latitude + part * (target.latitude - from.latitude),
        longitude: from.longitude + part * (target.longitude - from.longitude),
      };
      setPlace(at.current);
      if (part === 1) clearInterval(timer);
    };
    const timer = setInterval(go, STEP);
    go();
    return () => clearInterval(timer);
  }, [target]);
  return place;
}

const styles = StyleSheet.create({
  band: { height: 200, flexDirection: "row", paddingHorizontal: 10 },
  half: { flex: 1 },
  log: { fontSize: 10, lineHeight: 13 },
  settings: { gap: 10, padding: 20 },
});
