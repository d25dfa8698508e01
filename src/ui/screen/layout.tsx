import { type ReactNode, useMemo, useRef, useState } from "react";
import { type HostInstance, StyleSheet, View } from "react-native";
import { useNavigation } from "@/services/context";
import { useTitle } from "./captions";
import { CoverContext } from "./cover";
import { TitleContext } from "./focus";
import { Ground } from "./ground";
import { outOfReach } from "./out-of-reach";
import { HEADER_HEIGHT, TopBar } from "./top-bar";

interface Props {
  /** The text of the header, unless a part of the page sets another one with `useCaption`. */
  title?: string;
  /** Drawn in place of the usual header. */
  topMenu?: ReactNode;
  children?: ReactNode;
  /** The background changes its colour from corner to corner, not from top to bottom. */
  isDiagonal?: boolean;
}

/** A screen's header, whose arrow does what the phone's back button does, and the page below it. */
export function ScreenLayout({ title, topMenu, children, isDiagonal }: Props) {
  const [isCovered, setCovered] = useState(false);
  const cover = useMemo(() => ({ isCovered, setCovered }), [isCovered]);
  const titleView = useRef<HostInstance>(null);
  return (
    <Ground isDiagonal={isDiagonal}>
      <TitleContext value={titleView}>
        <CoverContext.Provider value={cover}>{topMenu ?? <Header title={title} />}</CoverContext.Provider>
        <View style={styles.page} {...outOfReach(isCovered)}>
          {children}
        </View>
      </TitleContext>
    </Ground>
  );
}

const Header = ({ title }: { title?: string }) => (
  <TopBar navigation={useNavigation()} title={useTitle() ?? title} />
);

/** The header lies over the screen, so that its menu can cover all of it. */
const styles = StyleSheet.create({ page: { flex: 1, marginTop: HEADER_HEIGHT } });
