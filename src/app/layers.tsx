import { QueryClientProvider } from "@tanstack/react-query";
import { type ReactNode, Suspense, useEffect, useEffectEvent, useRef, useState } from "react";
import { Keyboard, type LayoutRectangle, StyleSheet, View, type ViewStyle } from "react-native";
import { BiometricsLock, PinLock } from "@/account";
import { KeptTickets } from "@/card/benefits";
import { Common } from "@/common";
import { MainSkeleton, OnboardingSkeleton, UpdateOffer } from "@/home";
import { setPageLanguage } from "@/platform/language";
import { hideSplash } from "@/platform/splash";
import { answers, refetchAnswers } from "@/services/answers";
import { useCurrentTheme } from "@/services/context";
import { BusySaid } from "@/ui/answer/says-busy";
import { useIsHeld } from "@/ui/balloon";
import { catchDoubleTap, DoubleTapCover, noticesPresses } from "@/ui/button/double-tap";
import { TopLevelMediaHost, useMediaOpen } from "@/ui/media";
import { InLock } from "@/ui/screen/back";
import { coverStack } from "@/ui/screen/in-front";
import { outOfReach } from "@/ui/screen/out-of-reach";
import { sharedStyles } from "@/ui/styles";
import { useForecastTime } from "@/weather";
import type { AppLock } from "./lock";
import type { Opening } from "./opening";
import type { Shell, ShellState } from "./shell";
import { Stack } from "./stack";

type Name = "starting" | "update" | "biometrics" | "pin" | "media" | "ticket" | "stack";

/**
 * The layers that exist now, the topmost first. Only that one can be seen and touched. The stack and a lock stay below
 * it with their state, so that nothing that was typed is lost. While an update is offered, neither is created.
 */
function presentLayers(state: ShellState, before: readonly Name[], isMediaOpen: boolean): Name[] {
  const { allowRenderByLocalAuth, offline, ready, showJtr, offerStoreUpdate } = state;
  const isOpen = ready && allowRenderByLocalAuth;
  const hasTicket = offline && Boolean(showJtr) && allowRenderByLocalAuth && state.fontsLoaded;
  const isStarting = hasTicket ? false : offline || !isOpen;
  const isOffering = isOpen && offerStoreUpdate;
  // A lock asks for the finger as soon as it is created, even when it is covered.
  const canLock = (lock: Name) => (!isOffering && !isStarting) || before.includes(lock);
  const hasStack = (isOpen && !isOffering) || before.includes("stack");
  const isLocked = state.needEnterBio || state.needEnterPin;
  const conditions: [Name, boolean][] = [
    ["starting", isStarting],
    ["update", isOffering],
    ["biometrics", canLock("biometrics") && state.needEnterBio],
    ["pin", canLock("pin") && state.needEnterPin],
    ["media", isMediaOpen && hasStack && !isLocked],
    ["ticket", hasTicket],
    ["stack", hasStack],
  ];
  return conditions.filter(([, isPresent]) => isPresent).map(([name]) => name);
}

interface Props {
  shell: Shell;
  lock: AppLock;
  opening: Opening;
  /** Shown over all layers. */
  children: ReactNode;
}

export function Layers({ shell, lock, opening, children }: Props) {
  const { state } = shell;
  const [before, setBefore] = useState<readonly Name[]>([]);
  const present = presentLayers(state, before, useMediaOpen());
  if (present.join() !== before.join()) setBefore(present);
  const [top] = present;
  // biome-ignore lint/correctness/useExhaustiveDependencies: what was touched and typed into is covered now
  useEffect(() => {
    Keyboard.dismiss();
    catchDoubleTap();
  }, [top]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the screens are drawn in the new language by now, and ask in it
  useEffect(() => void refetchAnswers(), [state.lang]);
  useEffect(() => setPageLanguage(state.lang.code), [state.lang.code]);
  const isSomethingThere = top !== "starting" || state.isSlow;
  useEffect(() => {
    if (isSomethingThere) hideSplash();
  }, [isSomethingThere]);
  useEffect(() => coverStack("new version", state.offerStoreUpdate), [state.offerStoreUpdate]);

  const { themeStyles } = state;
  const skeleton = () => (state.onboarded === false ? <OnboardingSkeleton /> : <MainSkeleton />);
  const draw: Record<Name, () => ReactNode> = {
    starting: () => state.isSlow && state.onboarded !== undefined && skeleton(),
    update: () => (
      <Suspense fallback={skeleton()}>
        {/* It may cover the lock too. */}
        <InLock value>
          <UpdateOffer
            url={state.offerStoreUrl}
            isUpdateAvailable
            onBack={() => shell.setState({ offerStoreUpdate: false })}
          />
        </InLock>
      </Suspense>
    ),
    biometrics: () => <BiometricsLock {...lock.bioCallbacks} />,
    pin: () => <PinLock {...lock.pinCallbacks} />,
    media: () => (
      <View style={scaled(1 / Common.scale)}>
        <TopLevelMediaHost isInFront={top === "media"} />
      </View>
    ),
    ticket: () => <Suspense>{state.showJtr && <KeptTickets card={state.showJtr} />}</Suspense>,
    stack: () => <Stack onBegin={opening.firstScreens} onGone={opening.onStackGone} />,
  };

  return (
    <QueryClientProvider client={answers}>
      <View style={[styles.canvas, sharedStyles.clipped, scaled(Common.scale)]} {...noticesPresses}>
        {present.map((name, depth) => (
          <Layer key={name} isCovered={depth > 0} color={themeStyles.shapes.backgroundColor}>
            {draw[name]()}
          </Layer>
        ))}
        {children}
        <BusySaid />
        <DoubleTapCover />
        <ThemeOfTheSun appState={state.appState} />
      </View>
    </QueryClientProvider>
  );
}

/**
 * Changes the theme with the daylight, if the user has chosen that: after each forecast, and on the return to the app. It is
 * a component of its own, so that a forecast doesn't draw all layers anew.
 */
function ThemeOfTheSun({ appState }: Pick<ShellState, "appState">) {
  const { theme, setTheme } = useCurrentTheme();
  const since = useForecastTime();
  const follow = useEffectEvent(() => Common.weatherTools?.trySetThemeAuto?.(theme, setTheme));
  // biome-ignore lint/correctness/useExhaustiveDependencies: these are the moments
  useEffect(() => void follow(), [since, appState]);
  return null;
}

/**
 * A covered layer is moved below the visible area, out of reach of touch, keyboard and screen reader. It keeps its
 * size: a new layout would reset its lists and pagers.
 */
function Layer({ isCovered, color, children }: { isCovered: boolean; color: string; children: ReactNode }) {
  const isHeld = useIsHeld();
  const seen = useRef<LayoutRectangle>(undefined);
  const { width = "100%", height = "100%" } = (isCovered && seen.current) || {};
  return (
    <View
      style={[styles.layer, { backgroundColor: color, top: isCovered ? "100%" : 0, width, height }]}
      onLayout={({ nativeEvent }) => {
        if (!isCovered) seen.current = nativeEvent.layout;
      }}
      {...outOfReach(isCovered || isHeld)}
    >
      {children}
    </View>
  );
}

/** Lays out the children on the canvas (`scaling.ts`), and draws them at the size of the window. */
function scaled(scale: number): ViewStyle {
  if (scale === 1) return { width: "100%", height: "100%" };
  const size = `${100 / scale}%` as const;
  return { width: size, height: size, transform: [{ scale }], transformOrigin: "top left" };
}

const styles = StyleSheet.create({
  // Absolute, so that the browser takes its scaled size and doesn't scroll into empty space.
  canvas: { position: "absolute", top: 0, left: 0 },
  layer: { position: "absolute", left: 0 },
});
