import type { PictureName } from "@assets/pictures";
import { Image, StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { Spinner } from "../answer/busy";
import { Pressable } from "../button/pressable";
import { Icon } from "../icon";
import { Text } from "../text";

interface Props {
  /** JPEG in Base64. */
  pictures: readonly string[];
  slots: number;
  /** Shows a spinner in the next free slot. */
  isAwaitingPhoto: boolean;
  /** So many of the first pictures can't be deleted any more. */
  fixed?: number;
  /** Texts of the buttons, in place of the usual ones. */
  labels?: { camera: string; library: string };
  onAdd: (from: "camera" | "library") => void;
  onDelete: (index: number) => void;
}

/**
 * The photos of a form, with buttons to add more.
 *
 *     <PhotoSlots {...usePhotos(form)} />
 */
export function PhotoSlots({ pictures, slots, isAwaitingPhoto, fixed = 0, labels, ...props }: Props) {
  const { t } = useLang("fillings");
  const { onAdd, onDelete } = props;
  const { camera, library } = labels ?? { camera: t.text("make_picture"), library: t.text("add_picture") };
  return (
    <>
      <Source icon="common/camera" text={camera} onPress={() => onAdd("camera")} />
      <Source icon="common/attachment" text={library} onPress={() => onAdd("library")} />
      <View style={styles.slots}>
        {Array.from({ length: slots }, (_, k) => (
          <Slot
            // biome-ignore lint/suspicious/noArrayIndexKey: the slots stay, the photos move up
            key={k}
            picture={pictures[k]}
            number={k + 1}
            isAwaited={isAwaitingPhoto && k === pictures.length}
            onAdd={() => onAdd("library")}
            onDelete={k < fixed ? undefined : () => onDelete(k)}
          />
        ))}
      </View>
    </>
  );
}

function Source({ icon, text, onPress }: { icon: PictureName; text: string; onPress: () => void }) {
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={[styles.source, { borderColor: shapes.blueBorderColorSemitransparent }]}
    >
      <Icon picture={icon} style={styles.sourceIcon} />
      <Text kind="body" style={styles.text}>
        {text}
      </Text>
    </Pressable>
  );
}

interface SlotProps {
  picture?: string;
  number: number;
  isAwaited: boolean;
  onAdd: () => void;
  onDelete?: () => void;
}

function Slot({ picture, number, isAwaited, onAdd, onDelete }: SlotProps) {
  const { t } = useLang("common");
  const { shapes } = useCurrentTheme().themeStyles;
  return (
    <View style={[styles.slot, { backgroundColor: shapes.semitransparentBorder }]}>
      {picture ? (
        <>
          <Image
            source={{ uri: `data:image/jpeg;base64,${picture}` }}
            style={styles.photo}
            accessibilityLabel={`${number}`}
          />
          {onDelete && (
            <Pressable
              role="button"
              aria-label={`${t.text("acc_delete")} ${number}`}
              onPress={onDelete}
              hitSlop={8}
              style={styles.delete}
            >
              <Icon picture="common/close" style={styles.cross} tintColor="#ffffff" />
            </Pressable>
          )}
        </>
      ) : isAwaited ? (
        <Spinner size="small" />
      ) : (
        // Only for fingers: others find the same in the button above.
        <Pressable accessible={false} tabIndex={-1} onPress={onAdd} style={styles.add}>
          <Icon picture="placeholder/photo" style={styles.empty} tintColor={shapes.skeletonTintColor} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  source: {
    minHeight: 56,
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    marginBottom: 12,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderRadius: 15,
  },
  sourceIcon: { width: 28, height: 28 },
  text: { flexShrink: 1 },
  slots: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    rowGap: 12,
    marginTop: 8,
  },
  slot: {
    width: "31%",
    aspectRatio: 1,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 10,
    overflow: "hidden",
  },
  photo: { width: "100%", height: "100%" },
  add: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
  empty: { width: 40, height: 40 },
  delete: {
    position: "absolute",
    top: 4,
    right: 4,
    width: 28,
    height: 28,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 14,
    backgroundColor: "rgba(0, 0, 0, 0.6)",
  },
  cross: { width: 16, height: 16 },
});
