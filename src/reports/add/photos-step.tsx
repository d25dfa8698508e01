import { pictures as icons, type PictureName } from "@assets/pictures";
import { useRef, useState } from "react";
import { ActivityIndicator, Image, StyleSheet, View } from "react-native";
import type { AlertKey } from "@/i18n";
import { useCurrentTheme, useLang } from "@/services/context";
import { askForCamera, atMost, encodePhoto, getPhoto } from "@/services/photos";
import { catchDoubleTap } from "@/ui/double-tap";
import { CachedSvgImage } from "@/ui/icon";
import { Pressable } from "@/ui/pressable";
import { useScreen } from "@/ui/screen/use-screen";
import { StepPage } from "@/ui/step-page";
import { Text } from "@/ui/text";
import type { StepProps } from "./wizard";

const MOST_PHOTOS = 6;
const LONGEST_SIDE = 1280;

export function PhotosStep({ form, goTo }: StepProps) {
  const { t } = useLang("fillings");
  const { name, setAlert } = useScreen();
  /** From the press until the photo is there, or isn't. */
  const isAdding = useRef(false);
  const [isAwaited, setAwaited] = useState(false);
  const { pictures } = form.values;
  const refuse = (key: AlertKey) => setAlert({ alert: t.text(key, "alerts") });

  const add = async (from: "camera" | "library") => {
    if (pictures.length >= MOST_PHOTOS) return refuse("FILLING_7TH_PICTURE_ERROR");
    if (isAdding.current) return;
    isAdding.current = true;
    try {
      if (from === "camera" && !(await askForCamera(name, t))) return;
      setAwaited(true);
      const size = from === "camera" ? { width: LONGEST_SIDE, height: LONGEST_SIDE } : undefined;
      const photo = await getPhoto(from, size);
      if (!photo) return;
      const picture = await encodePhoto(photo, { resize: atMost(LONGEST_SIDE, photo), quality: 0.4 });
      form.set({ pictures: [...form.values.pictures, picture] });
    } catch {
      refuse("FILLING_ADD_PICTURE_ERROR");
    } finally {
      isAdding.current = false;
      setAwaited(false);
    }
  };

  const remove = (index: number) => {
    form.set({ pictures: pictures.filter((_, other) => other !== index) });
    catchDoubleTap();
  };

  const goOn = () => {
    if (pictures.length === 0) refuse("FILLING_ADD_PICTURE_ERROR");
    else goTo("description");
  };

  return (
    <StepPage onNext={goOn} isBusy={isAwaited}>
      <Source icon="common/camera" text={t.text("make_picture")} onPress={() => add("camera")} />
      <Source icon="common/attachment" text={t.text("add_picture")} onPress={() => add("library")} />
      <View style={styles.slots}>
        {Array.from({ length: MOST_PHOTOS }, (_, k) => (
          <Slot
            // biome-ignore lint/suspicious/noArrayIndexKey: the slots stay, the photos move up
            key={k}
            picture={pictures[k]}
            number={k + 1}
            isAwaited={isAwaited && k === pictures.length}
            onDelete={() => remove(k)}
          />
        ))}
      </View>
    </StepPage>
  );
}

function Source({ icon, text, onPress }: { icon: PictureName; text: string; onPress: () => void }) {
  const { buttonColors, shapes } = useCurrentTheme().themeStyles;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={[styles.source, { borderColor: shapes.blueBorderColorSemitransparent }]}
    >
      <CachedSvgImage pngSource={icons[icon]} style={styles.sourceIcon} tintColor={buttonColors.icons} />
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
  onDelete: () => void;
}

function Slot({ picture, number, isAwaited, onDelete }: SlotProps) {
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
          <Pressable
            role="button"
            aria-label={`${t.text("acc_delete")} ${number}`}
            onPress={onDelete}
            hitSlop={8}
            style={styles.delete}
          >
            <CachedSvgImage pngSource={icons["common/close"]} style={styles.cross} tintColor="#ffffff" />
          </Pressable>
        </>
      ) : isAwaited ? (
        <ActivityIndicator color={shapes.activityColor} />
      ) : (
        <CachedSvgImage
          pngSource={icons["placeholder/photo"]}
          style={styles.empty}
          tintColor={shapes.skeletonTintColor}
        />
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
