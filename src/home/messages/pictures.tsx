import { Image, Pressable, StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { encodePhoto, getPhoto, type Photo } from "@/services/photos";
import { catchDoubleTap } from "@/ui/button/double-tap";
import { Icon } from "@/ui/icon";
import { Private } from "@/ui/private";

export const MOST_PICTURES = 6;
const LONGEST_SIDE = 1024;

/** Limits the longer side to what the city accepts. */
function sizeToSend({ width, height }: Pick<Photo, "width" | "height">) {
  if (Math.max(width, height) <= LONGEST_SIDE) return;
  return width < height ? { height: LONGEST_SIDE } : { width: LONGEST_SIDE };
}

/** A picture from the phone's library, as the city takes it with a report. Undefined if none was chosen or read. */
export const choosePicture = () =>
  getPhoto("library", async (photo) => {
    const picture = await encodePhoto(photo, { resize: sizeToSend(photo), quality: 0.5 });
    // It is a JPEG, but the city's server expects this beginning.
    return `data:image/gif;base64,${picture}`;
  });

interface Props {
  chosen: readonly string[];
  onDelete: (index: number) => void;
}

export function Thumbnails({ chosen, onDelete }: Props) {
  const { t } = useLang("common");
  return (
    <Private style={styles.row}>
      {chosen.map((uri, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may be there twice
        <View key={index}>
          <Image source={{ uri }} style={styles.picture} accessibilityLabel={`${index + 1}`} />
          <Pressable
            role="button"
            aria-label={`${t.text("acc_delete")} ${index + 1}`}
            onPress={() => {
              onDelete(index);
              catchDoubleTap();
            }}
            style={styles.badge}
            hitSlop={8}
          >
            <Icon picture="common/close" style={styles.cross} tintColor="#ffffff" />
          </Pressable>
        </View>
      ))}
    </Private>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", gap: 20, marginTop: 10 },
  picture: { width: 70, height: 70, borderRadius: 10 },
  badge: {
    position: "absolute",
    top: -10,
    right: -10,
    width: 28,
    height: 28,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 14,
    backgroundColor: "#a83766",
  },
  cross: { width: 14, height: 14 },
});
