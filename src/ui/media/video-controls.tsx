import type { PictureName } from "@assets/pictures";
import { useEffect, useRef, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { Slider } from "@/platform/slider";
import { useLang } from "@/services/context";
import { marked } from "../button/marked";
import { Icon } from "../icon";
import { Text } from "../text";
import type { Film } from "./film";
import { formatTime } from "./time";

const UNUSED_FOR = 5000;
const LOUDEST = 250;
/** Steps from the film's start to its end. */
const LENGTH = 1000;

/** When the controls show: from a tap until they haven't been used for a while, or until the next tap. */
export function useControls(isReady: boolean) {
  const [areShown, setShown] = useState(true);
  const unused = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stay = () => clearTimeout(unused.current);
  const use = () => {
    stay();
    unused.current = setTimeout(() => setShown(false), UNUSED_FOR);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: they wait until there is something to see
  useEffect(() => {
    if (isReady) use();
    return stay;
  }, [isReady]);
  const toggle = () => {
    if (areShown) stay();
    else use();
    setShown(!areShown);
  };
  return { areShown, stay, use, toggle };
}

interface Props {
  film: Film;
  /** Call `use` when the controls are used, and `stay` while they are held. */
  use: () => void;
  stay: () => void;
}

export function Volume({ film: { player }, use, stay }: Props) {
  const { t } = useLang("common");
  const [isMuted, setMuted] = useState(false);
  const [volume, setVolume] = useState(1);
  const mute = () => {
    use();
    player.muted = !isMuted;
    setMuted(!isMuted);
  };
  const change = (value: number) => {
    use();
    player.volume = value / LOUDEST;
    setVolume(value / LOUDEST);
  };
  return (
    <Pressable accessible={false} focusable={false} onPress={stay} style={styles.volume}>
      <Sign
        picture={isMuted ? "common/volume-off" : "common/volume"}
        label={t.text("acc_mute")}
        isPressed={isMuted}
        onPress={mute}
      />
      <View style={styles.loudness}>
        <Slider
          label={t.text("acc_volume")}
          value={LOUDEST * volume}
          min={1}
          max={LOUDEST}
          onChange={use}
          onRelease={change}
          colour="#ffffff"
          disabled={isMuted}
        />
      </View>
    </Pressable>
  );
}

/** The place in the film, as a slider and as a time, and the button to pause. */
export function Course({ film, use, stay }: Props) {
  const { t } = useLang("common");
  const { time, duration, isPaused } = film;
  const [showsRest, setShowsRest] = useState(false);
  /** Where the handle is held. */
  const [held, setHeld] = useState<number>();
  const release = (place: number) => {
    setHeld(undefined);
    if (place === LENGTH) return film.setPaused(true);
    film.seek((duration * place) / LENGTH);
    use();
  };
  return (
    <View style={styles.course}>
      <Slider
        label={t.text("acc_film_place")}
        value={held ?? (duration && Math.round((LENGTH * time) / duration))}
        min={0}
        max={LENGTH}
        onChange={(place) => {
          stay();
          setHeld(place);
        }}
        onRelease={release}
        colour="#ffffff"
        restColour="#ffffff66"
      />
      <View style={styles.row}>
        <Sign
          picture={isPaused ? "common/play" : "common/pause"}
          label={t.text(isPaused ? "acc_play" : "acc_pause")}
          onPress={() => {
            use();
            if (isPaused) film.play();
            else film.setPaused(true);
          }}
        />
        <Pressable
          role="button"
          aria-description={t.text("acc_film_time")}
          onPress={() => {
            use();
            setShowsRest(!showsRest);
          }}
          style={({ pressed }) => [styles.time, pressed && styles.pressed]}
        >
          <Text style={styles.digits}>
            {showsRest ? `-${formatTime(duration - time, duration)}` : formatTime(time, duration)}
          </Text>
        </Pressable>
      </View>
    </View>
  );
}

interface SignProps {
  picture: PictureName;
  label: string;
  isPressed?: boolean;
  onPress: () => void;
}

function Sign({ picture, label, isPressed, onPress }: SignProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      {...marked("aria-pressed", isPressed)}
      onPress={onPress}
      style={({ pressed }) => [styles.sign, pressed && styles.pressed]}
    >
      <Icon picture={picture} style={styles.icon} tintColor="#ffffff" />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  volume: { flexDirection: "row", alignItems: "center", height: 64, paddingHorizontal: 12 },
  loudness: { width: 180 },
  course: { paddingTop: 4, paddingHorizontal: 20, pointerEvents: "box-none" },
  row: {
    flexDirection: "row",
    justifyContent: "space-between",
    alignItems: "center",
    pointerEvents: "box-none",
  },
  sign: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  icon: { width: 30, height: 30 },
  time: { height: 44, minWidth: 60, justifyContent: "center", alignItems: "flex-end" },
  digits: { color: "#ffffff", fontSize: 11 },
  pressed: { opacity: 0.3 },
});
