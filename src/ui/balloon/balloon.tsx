import { pictures } from "@assets/pictures";
import { LinearGradient } from "expo-linear-gradient";
import { type ComponentRef, type ReactNode, useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { focusableText } from "@/platform/focus";
import { useCurrentTheme, useLang } from "@/services/context";
import { Pressable } from "../button/pressable";
import { CheckboxRow } from "../form/checkbox-row";
import { CachedSvgImage } from "../icon";
import { LayoutStyles } from "../styles";
import { Text } from "../text";
import { useHoldScreen } from "./hold";
import { silence, tagOf } from "./suppression";
import type { AlertRequest } from "./types";

interface Props {
  request: AlertRequest;
  /** Called by OK of a message, and by X of a question. */
  onClose: () => void;
  onConfirm: () => void;
  /** How much of the host's height stays free. */
  heightOffset?: number;
}

/**
 * The message or question that `Common.setAlert` shows over the screen. Until it is closed, keyboard, screen reader and
 * tests find nothing beneath it by its role.
 */
export function AlertBalloon({ request, onClose, onConfirm, heightOffset = 0 }: Props) {
  const { t } = useLang("common");
  const tag = tagOf(request);
  /** The request that the user wants to see no more. The next one begins without a tick. */
  const [unwanted, setUnwanted] = useState<AlertRequest>();
  const doNotShowAgain = unwanted === request;
  const answer = (act: () => void) => () => {
    if (tag && doNotShowAgain) silence(tag);
    act();
  };
  return (
    <Frame request={request} heightOffset={heightOffset}>
      {tag && (
        <CheckboxRow
          centerVertical
          grayed
          text={t.text("not_again")}
          textStyle={styles.checkbox}
          style={styles.checkboxRow}
          getValue={() => doNotShowAgain}
          onPress={() => setUnwanted(doNotShowAgain ? undefined : request)}
        />
      )}
      <Buttons request={request} onClose={answer(onClose)} onConfirm={answer(onConfirm)} />
    </Frame>
  );
}

function Frame({
  request,
  heightOffset,
  children,
}: {
  request: AlertRequest;
  heightOffset: number;
  children: ReactNode;
}) {
  const { themeStyles } = useCurrentTheme();
  const { t } = useLang("alerts");
  const { buttonColors, bgGradientColorsAlert } = themeStyles;
  const width = Common.scaleWidth * LayoutStyles.get().landscape66Multipler - 40;
  const text = request.question || request.alert;
  const title = request.alertTitle || t.text("TITLE_DEFAULT") || "Uwaga!";
  const said = [title, text || ""].join(". ");
  const heading = useRef<ComponentRef<typeof Text>>(null);
  useHoldScreen(heading, request);
  return (
    <View style={[styles.overlay, { bottom: heightOffset }]} role="alertdialog" aria-modal aria-label={title}>
      <View style={[styles.box, { width, borderColor: buttonColors.noticeable }]}>
        <LinearGradient
          colors={bgGradientColorsAlert}
          start={{ x: 1, y: 1 }}
          end={{ x: 0, y: 0 }}
          style={styles.inside}
        >
          <Text
            // A new text makes a new element, so that screen readers are led to it.
            key={said}
            ref={heading}
            role="heading"
            {...focusableText(said)}
            colour="blueLight"
            style={styles.title}
          >
            {title}
          </Text>
          <ScrollView style={styles.scroll}>
            {request.questionContent ?? (
              <Text colour="light" style={styles.text}>
                {text}
              </Text>
            )}
          </ScrollView>
          {children}
        </LinearGradient>
      </View>
    </View>
  );
}

type ButtonsProps = Pick<Props, "request" | "onClose" | "onConfirm">;

function Buttons({ request, onClose, onConfirm }: ButtonsProps) {
  const { t } = useLang("common");
  const isQuestion = Boolean(request.question || request.questionContent);
  if (!isQuestion)
    return (
      <View style={styles.buttons}>
        <Pressable onPress={onClose} role="button" hitSlop={6} style={styles.ok}>
          <Text style={styles.label}>OK</Text>
        </Pressable>
      </View>
    );
  if (request.questionMode === 1)
    return (
      <View style={styles.stacked}>
        <TextButton
          label={request.alertOK || t.text("yes").toUpperCase() || "TAK"}
          colors={["#187eaa", "#0f8fac"]}
          onPress={onConfirm}
        />
        <TextButton
          label={request.alertCancel || t.text("cancel").toUpperCase() || "ANULUJ"}
          colors={["#949cac", "#5f6f8d"]}
          onPress={onClose}
        />
      </View>
    );
  return (
    <View style={styles.buttons}>
      <PictureButton picture={pictures["alert/cancel"]} label={t.text("acc_reject")} onPress={onClose} />
      <PictureButton picture={pictures["alert/ok"]} label={t.text("acc_confirm")} onPress={onConfirm} />
    </View>
  );
}

interface PictureButtonProps {
  picture: number | object;
  label: string;
  onPress: () => void;
}

function PictureButton({ picture, label, onPress }: PictureButtonProps) {
  return (
    <Pressable onPress={onPress} role="button" aria-label={label} hitSlop={8}>
      <CachedSvgImage pngSource={picture} style={styles.picture} />
    </Pressable>
  );
}

function TextButton(props: { label: string; colors: readonly [string, string]; onPress: () => void }) {
  return (
    <Pressable onPress={props.onPress} role="button" hitSlop={7}>
      <LinearGradient
        colors={props.colors}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.textButton}
      >
        <Text style={styles.textButtonLabel}>{props.label}</Text>
      </LinearGradient>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  overlay: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(0, 0, 0, 0.5)",
    zIndex: 10_000,
  },
  box: { maxHeight: "90%", borderWidth: 2, borderRadius: 20, borderBottomRightRadius: 0 },
  inside: { flexShrink: 1, padding: 20, borderRadius: 19, borderBottomRightRadius: 0 },
  title: { marginBottom: 10, fontSize: 22, outlineStyle: "none" } as object,
  scroll: { flexGrow: 0 },
  text: { fontSize: 18, lineHeight: 22 },
  checkboxRow: { marginTop: 10, marginBottom: -5 },
  checkbox: { fontFamily: "overpassthin", fontSize: 16 },
  buttons: { flexDirection: "row", justifyContent: "flex-end", gap: 20, marginTop: 15, marginRight: 10 },
  ok: {
    width: 92,
    height: 42,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 25,
    backgroundColor: "#187eaa",
  },
  label: { color: "#ffffff", fontSize: 16 },
  picture: { width: 66, height: 42 },
  stacked: { alignItems: "center", gap: 15, marginTop: 15 },
  textButton: {
    minWidth: 150,
    minHeight: 30,
    paddingHorizontal: 12,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 15,
  },
  textButtonLabel: { color: "#ffffff", fontSize: 14 },
});
