import { type PictureName, pictures } from "@assets/pictures";
import { ActivityIndicator, Pressable, StyleSheet, type ViewStyle } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { CachedSvgImage } from "../icon";

/** Where a button lies over its map: so far from the top or from the bottom, always at the right edge. */
type Place = { top: number; bottom?: undefined } | { bottom: number; top?: undefined };

type ButtonProps = Place & {
  picture: PictureName;
  label: string;
  onPress: () => void;
  /** For maps that are only a part of a page. */
  small?: boolean;
  /** What it stands for is on: the icon is blue. */
  isOn?: boolean;
  /** Something is on its way: a turning sign in place of the icon. */
  isBusy?: boolean;
  /** The upper or the lower half of a pair. */
  half?: "upper" | "lower";
};

const LARGE = 45;
const SMALL = 30;
const ON = "#1a73e8";

/** A button on a map. */
export function MapButton(props: ButtonProps) {
  const { picture, label, onPress, small, isOn, isBusy, half, top, bottom } = props;
  const { shapes, buttonColors } = useCurrentTheme().themeStyles;
  const side = small ? SMALL : LARGE;
  const look: ViewStyle = {
    top,
    bottom,
    width: side,
    height: side,
    borderRadius: half ? 0 : side / 2,
    backgroundColor: shapes.backgroundColor,
  };
  if (half === "upper")
    Object.assign(look, { borderTopLeftRadius: side / 2, borderTopRightRadius: side / 2 });
  if (half === "lower")
    Object.assign(look, { borderBottomLeftRadius: side / 2, borderBottomRightRadius: side / 2 });
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-pressed={isOn}
      aria-busy={isBusy}
      onPress={onPress}
      // Small buttons that touch each other reach out to the sides only.
      hitSlop={
        small ? { left: 10, right: 10, top: half === "lower" ? 0 : 7, bottom: half === "upper" ? 0 : 7 } : 2
      }
      style={({ pressed }) => [styles.button, look, pressed && styles.pressed]}
    >
      {isBusy ? (
        <ActivityIndicator size="small" color={buttonColors.icons} />
      ) : (
        <CachedSvgImage
          pngSource={pictures[picture]}
          style={small ? styles.smallIcon : styles.icon}
          tintColor={isOn ? ON : buttonColors.icons}
        />
      )}
    </Pressable>
  );
}

/** Plus, and minus right below it. */
export function ZoomButtons({
  zoom,
  small,
  ...place
}: Place & { zoom: (factor: number) => void; small?: boolean }) {
  const { t } = useLang("common");
  const side = small ? SMALL : LARGE;
  const [upper, lower] =
    place.top === undefined
      ? [{ bottom: place.bottom + side }, { bottom: place.bottom }]
      : [{ top: place.top }, { top: place.top + side }];
  return (
    <>
      <MapButton
        {...upper}
        half="upper"
        small={small}
        picture="map/plus"
        label={t.text("acc_map_zoom_in")}
        onPress={() => zoom(0.5)}
      />
      <MapButton
        {...lower}
        half="lower"
        small={small}
        picture="map/minus"
        label={t.text("acc_map_zoom_out")}
        onPress={() => zoom(2)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    position: "absolute",
    right: 20,
    alignItems: "center",
    justifyContent: "center",
    boxShadow: "0 1px 4px rgba(0, 0, 0, 0.35)",
  },
  icon: { width: 24, height: 24 },
  smallIcon: { width: 18, height: 18 },
  pressed: { opacity: 0.7 },
});
