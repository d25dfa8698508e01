import type { PictureName } from "@assets/pictures";
import { StyleSheet } from "react-native";
import { Spinner } from "../answer/busy";
import { marked } from "../button/marked";
import { Pressable } from "../button/pressable";
import { Icon } from "../icon";

interface Props {
  small?: boolean;
  picture: PictureName;
  label: string;
  onPress: () => void;
  /** What the button switches on the map is on. */
  selected?: boolean;
  /** A spinner takes the icon's place. */
  busy?: boolean;
  /** The side on which another button touches this one. */
  joined?: "top" | "bottom";
}

const flat = {
  top: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  bottom: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
};

/** A round button for a `MapColumn`. */
export function MapButton({ picture, label, onPress, selected, busy, small, joined }: Props) {
  const size = small ? 30 : 45;
  const icon = small ? 21 : 32;
  // A small button takes touches beside it too, but not those on its neighbour.
  const slop = small ? (joined ? 14 : 8) : 0;
  return (
    <Pressable
      role="button"
      aria-label={label}
      {...marked("aria-pressed", selected)}
      aria-busy={busy}
      onPress={onPress}
      hitSlop={{ top: slop, bottom: slop, left: slop, right: slop, ...(joined && { [joined]: 0 }) }}
      style={[
        styles.face,
        { width: size, height: size, borderRadius: size / 2, ...(joined && flat[joined]) },
      ]}
    >
      {busy ? (
        <Spinner size={small ? 14 : 22} color="#000000" />
      ) : (
        <Icon
          picture={picture}
          style={{ width: icon, height: icon }}
          tintColor={selected ? "#3760f2" : "#2e4055"}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  face: {
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#ffffff",
    boxShadow: "0 1px 4px rgba(0, 0, 0, 0.4)",
  },
});
