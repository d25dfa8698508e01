import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { orientation } from "@/services/display";
import { Spinner } from "../answer/busy";
import { CloseButton } from "../button/round-button";
import { useTitleFocus } from "../screen/focus";
import { useBack } from "../screen/use-screen";

const LEAVING = 256;
/** The longest that a phone takes to turn its picture. */
const TURNING = 1000;

interface Props {
  color?: string;
  /** Called when the phone's picture is upright again and the contents have gone. */
  onClose: () => void;
  children: ReactNode;
}

/** Shows one thing on the whole screen, with a button to close it. Only here does the picture turn with the phone. */
export function FullScreen({ color, onClose, children }: Props) {
  const { shapes } = useCurrentTheme().themeStyles;
  const [isClosing, setClosing] = useState(false);
  const close = () => setClosing(true);
  useBack(close);
  useFreeTurning(!isClosing);
  const { ref: firstStop } = useTitleFocus();
  const isTurned = useIsTurned();
  const finish = useEffectEvent(onClose);
  useEffect(() => {
    if (!isClosing) return;
    const timer = setTimeout(() => finish(), isTurned ? TURNING : LEAVING);
    return () => clearTimeout(timer);
  }, [isClosing, isTurned]);
  return (
    <View style={[StyleSheet.absoluteFill, { backgroundColor: color ?? shapes.backgroundColor }]}>
      {isClosing ? (
        <Waiting />
      ) : (
        <>
          {children}
          <CloseButton ref={firstStop} onPress={close} />
        </>
      )}
    </View>
  );
}

export function Waiting() {
  return (
    <View style={styles.waiting} pointerEvents="none">
      <Spinner />
    </View>
  );
}

/** Whether the phone is held differently than at first. */
function useIsTurned() {
  const { width, height } = useWindowDimensions();
  const isLying = width > height;
  const [wasLying] = useState(isLying);
  return isLying !== wasLying;
}

/** Lets the picture turn with the phone. A browser does so by itself, and refuses these calls. */
function useFreeTurning(isFree: boolean) {
  useEffect(() => {
    if (!isFree) return;
    orientation.orientationUnlock().catch(() => {});
    return () => void orientation.orientationLockToPortrait().catch(() => {});
  }, [isFree]);
}

const styles = StyleSheet.create({
  waiting: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
});
