import { StackActions } from "@react-navigation/native";
import { type ReactNode, useEffect, useState } from "react";
import { FlatList, type FlatListProps, ScrollView, StyleSheet } from "react-native";
import { SignedIn } from "@/account";
import { type Translator, translateDefault } from "@/i18n";
import { useLang } from "@/services/context";
import { PullToRefresh } from "@/ui/list/pull-to-refresh";
import { Pages } from "@/ui/pages";
import { ScreenLayout } from "@/ui/screen";
import { useCaption } from "@/ui/screen/captions";
import { FocusedPage } from "@/ui/screen/focus";
import { useIsInFront, useScreen } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";
import { reload } from "../accounts/open";
import { usePupil, usePupilOnShow } from "../data/use-register";
import { SectionGrid } from "./grid";
import { type SectionKey, sections } from "./sections";
import { TitleRow } from "./title-row";

interface Props {
  /** Its key in the grid of sections. A page that isn't in the grid has a `title` instead. */
  current?: SectionKey;
  title?: string;
  children: ReactNode;
  /** The section fills the frame and scrolls by itself, as a `<PupilList>` does. */
  scrollsItself?: boolean;
}

/** The frame of a school screen. Components inside it get the pupil from `usePupil()`. */
export function StudentMenu({ current, title = "", children, scrollsItself }: Props) {
  const { t } = useLang("edziennik");
  const pupil = usePupilOnShow();
  const [isGridOpen, setGridOpen] = useState(false);
  const section = sections.find(({ key }) => key === current);
  const nameIn = ({ text }: Translator) => (section ? text(section.label, "edziennik") : title);
  const register = translateDefault.text("title", "edziennik");
  useCaption({ name: isGridOpen ? register : `${register} - ${nameIn(translateDefault)}` });
  return (
    <ScreenLayout title={t.text("title")}>
      <SignedIn>
        {pupil ? (
          <FocusedPage>
            <TitleRow label={nameIn(t)} isGridOpen={isGridOpen} onToggle={() => setGridOpen(!isGridOpen)} />
            <Pages>
              {/* The key closes and clears everything in the section when another pupil is chosen. */}
              <Pages key={pupil.profile.Id}>
                {scrollsItself ? children : <PupilScroll>{children}</PupilScroll>}
              </Pages>
              {isGridOpen && <SectionGrid current={current} onClose={() => setGridOpen(false)} />}
            </Pages>
          </FocusedPage>
        ) : (
          <NoPupil />
        )}
      </SignedIn>
    </ScreenLayout>
  );
}

/** A page that lies over the section, and leaves it where it is: `useOpened().open(<PupilPage>…</PupilPage>)`. */
export const PupilPage = ({ children }: { children: ReactNode }) => (
  <FocusedPage>
    <PupilScroll>{children}</PupilScroll>
  </FocusedPage>
);

const PupilScroll = ({ children }: { children: ReactNode }) => (
  <ScrollView
    style={sharedStyles.container}
    contentContainerStyle={styles.contents}
    keyboardShouldPersistTaps="handled"
    refreshControl={usePullToReload()}
  >
    {children}
  </ScrollView>
);

/** A long list that fills a section. It needs a `<StudentMenu scrollsItself>`. */
export const PupilList = <Row,>(props: FlatListProps<Row>) => (
  <FlatList
    style={sharedStyles.container}
    contentContainerStyle={styles.contents}
    initialNumToRender={6}
    windowSize={7}
    refreshControl={usePullToReload()}
    {...props}
  />
);

/** Pulling a section down loads everything that shows again. */
function usePullToReload() {
  const pupil = usePupil();
  return <PullToRefresh answer={{ data: pupil, refetch: () => reload(pupil) }} />;
}

/** Another resident has signed in, and has to choose a pupil first. */
function NoPupil() {
  const { navigation } = useScreen();
  const isInFront = useIsInFront();
  useEffect(() => {
    if (isInFront) navigation?.dispatch(StackActions.popTo("StudentLibrusListFamily"));
  }, [isInFront, navigation]);
  return null;
}

const styles = StyleSheet.create({
  contents: { paddingBottom: 40 },
});
