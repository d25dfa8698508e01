import { useContext, useEffect, useEffectEvent, useRef, useState } from "react";
import { Animated, Easing, Keyboard } from "react-native";
import { Common } from "@/common";
import type { Navigation } from "@/services/context";
import { Changes } from "../changes";
import { glide } from "../motion";
import { CaptionsContext } from "../screen/captions";

declare module "@/common" {
  interface CommonRecord {
    /** Which of the two placeholder portraits the menu shows; they take turns. */
    unknownAvatarTick?: boolean;
  }
}

const REVEAL = 333;
/** After this, presses of the menu's button count again. */
const SETTLED = 2.5 * REVEAL;
const AFTER_BACK = 750;

const ends = new Changes();

/** Closes the menus of all screens at once. */
export const closeMenus = () => ends.announce();

/** How the menu opens and closes. `progress` runs from 0, closed, to 1. */
export function useOpening(navigation: Navigation | undefined) {
  /** The panel is drawn. It stays until the menu has visibly closed. */
  const [isShown, setShown] = useState(false);
  const [isOpen, setOpen] = useState(false);
  const [progress] = useState(() => new Animated.Value(0));
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);
  const isMoving = useRef(false);
  const captions = useContext(CaptionsContext);

  // Each move first stops the timers of the last one: a late timer of an opening would open a closed menu.
  const stopTimers = () => {
    for (const timer of timers.current.splice(0)) clearTimeout(timer);
    isMoving.current = false;
  };
  const after = (milliseconds: number, act: () => void) => timers.current.push(setTimeout(act, milliseconds));
  const move = (to: number, duration: number, easing = Easing.linear) => {
    stopTimers();
    isMoving.current = true;
    glide(progress, to, { duration, easing }).start();
    after(Math.max(SETTLED, duration), () => {
      isMoving.current = false;
    });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the end of the screen counts
  useEffect(() => stopTimers, []);

  /** The screen of the menu. Another one may lie over it by the time that the menu closes. */
  const opener = useRef("");
  const report = (open: boolean) => {
    const state = navigation?.getState();
    if (open) opener.current = state?.routes[state.index]?.name ?? "";
    const screen = opener.current;
    Common.isSideMenuOpenedPerCompo[screen] = open;
    const name = open ? "Side Menu" : Common.getScreenName(screen) || captions.name();
    if (name) Common.setScreenName(name);
  };
  const gone = () => {
    setShown(false);
    report(false);
  };

  const open = () => {
    Common.unknownAvatarTick = !Common.unknownAvatarTick;
    report(true);
    setShown(true);
    setOpen(true);
    move(1, REVEAL);
  };
  const close = () => {
    setOpen(false);
    move(0, REVEAL);
    after(REVEAL, gone);
  };

  /** For a row that opens another screen. */
  const hideMenuHard = () => {
    stopTimers();
    progress.setValue(0);
    setOpen(false);
    gone();
  };
  const end = useEffectEvent(() => isShown && hideMenuHard());
  useEffect(() => ends.subscribe(() => end()), []);

  return {
    isShown,
    isOpen,
    progress,
    toggleMenu() {
      if (isMoving.current) return;
      Keyboard.dismiss();
      if (isOpen) close();
      else open();
    },
    /** For the phone's back button: a slower end, of which most is over at once. */
    hideMenu() {
      if (!isOpen) return;
      setOpen(false);
      move(0, AFTER_BACK, Easing.out(Easing.cubic));
      after(AFTER_BACK, () => {
        stopTimers();
        gone();
      });
    },
    hideMenuHard,
  };
}
