import { type VideoPlayer, VideoView } from "expo-video";
import { useLayoutEffect, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { Icon } from "../icon";
import { Text } from "../text";
import { Bar, useSingleTap } from "./bars";
import { useFilm } from "./film";
import { Waiting } from "./full-screen";
import { Course, useControls, Volume } from "./video-controls";

/** A second tap is one of a pair until then. */
const PAIR = 130;

interface Props {
  url: string;
  isInFront: boolean;
}

/** A film that fills the screen, with the app's own controls. */
export default function VideoPlayerTopLevel({ url, isInFront }: Props) {
  const { t } = useLang("common");
  const film = useFilm(url, isInFront);
  const { areShown, toggle, ...controls } = useControls(film.status === "readyToPlay");
  const onTap = useSingleTap(toggle, PAIR);
  return (
    <View style={styles.page}>
      <Surface player={film.player} />
      {film.status === "error" && <Unavailable />}
      {(film.status === "idle" || film.status === "loading") && <Waiting />}
      <Pressable
        role="button"
        aria-label={t.text("acc_film_controls")}
        onPress={onTap}
        style={StyleSheet.absoluteFill}
      />
      <Bar edge="top" isShown={areShown}>
        <Volume film={film} {...controls} />
      </Bar>
      <Bar edge="bottom" isShown={areShown}>
        <Course film={film} {...controls} />
      </Bar>
    </View>
  );
}

/** The film's picture. In a browser the view has to be there first, or it may miss that the film has loaded or failed. */
export function Surface({
  player,
  nativeControls = false,
}: {
  player: VideoPlayer;
  nativeControls?: boolean;
}) {
  const [isThere, setThere] = useState(false);
  useLayoutEffect(() => setThere(true), []);
  return (
    <VideoView
      player={isThere ? player : null}
      nativeControls={nativeControls}
      contentFit="contain"
      style={styles.film}
    />
  );
}

function Unavailable() {
  const { t } = useLang("alerts");
  return (
    <View style={styles.unavailable} role="alert" aria-live="assertive">
      <Icon picture="common/warning" style={styles.sign} tintColor="#ff9d9d" />
      <Text style={styles.words}>{t.text("NO_VIDEO")}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  film: { width: "100%", height: "100%" },
  unavailable: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    gap: 16,
    backgroundColor: "rgba(0, 0, 0, 0.5)",
  },
  sign: { width: 48, height: 48 },
  words: { color: "#ff9d9d", fontSize: 17 },
});
