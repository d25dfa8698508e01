import { StackActions } from "@react-navigation/native";
import {
  createContext,
  type ReactNode,
  type RefObject,
  useContext,
  useEffect,
  useRef,
  useState,
} from "react";
import { ActivityIndicator, FlatList, type FlatListProps, ScrollView, StyleSheet, View } from "react-native";
import { SignedIn } from "@/account";
import { type Translator, translateDefault } from "@/i18n";
import { pressBack } from "@/platform/back";
import { CommonContext, type CommonContextValue, useCurrentTheme, useLang } from "@/services/context";
import { outOfReach } from "@/ui/out-of-reach";
import { PullToRefresh } from "@/ui/pull-to-refresh";
import { ScreenLayout } from "@/ui/screen";
import { useNewBeginning } from "@/ui/screen/beginning";
import { useScreen } from "@/ui/screen/use-screen";
import { TopBar } from "@/ui/top-bar";
import { usePupil } from "../pupil";
import { translateShown } from "../register";
import { SectionGrid } from "./grid";
import { type SectionKey, sections } from "./sections";
import { TitleRow } from "./title-row";

interface Props {
  /** Its place in the grid of sections; a page that has none there says its `title`. */
  current?: SectionKey;
  title?: string;
  children: ReactNode;
  /** The section fills the frame and scrolls by itself, as long lists do. */
  scrollsItself?: boolean;
}

/** The frame of a school screen. What stands in it finds the pupil with `usePupil()`. */
export function StudentMenu({ current, title = "", children, scrollsItself }: Props) {
  const { t } = useLang("edziennik");
  const { navigation } = useScreen();
  const { profileLibrus } = useContext(CommonContext) as CommonContextValue;
  const [isGridOpen, setGridOpen] = useState(false);
  const section = sections.find(({ key }) => key === current);
  const nameIn = ({ text }: Translator) => (section ? text(section.label, "edziennik") : title);
  const getScreenName = () =>
    translateDefault.text("title", "edziennik") + (isGridOpen ? "" : ` - ${nameIn(translateDefault)}`);
  return (
    <ScreenLayout
      topMenu={
        <TopBar
          navigation={navigation}
          title={t.text("title")}
          alternativeBack={pressBack}
          getScreenName={getScreenName}
        />
      }
      page={
        <View style={styles.full}>
          <SignedIn>
            {profileLibrus ? (
              <>
                <TitleRow
                  label={nameIn(t)}
                  isGridOpen={isGridOpen}
                  onToggle={() => setGridOpen(!isGridOpen)}
                />
                {isGridOpen && <SectionGrid current={current} onClose={() => setGridOpen(false)} />}
                {/* What is open or half written in a section is one pupil's. */}
                <View
                  key={profileLibrus.common.profile.Id}
                  style={isGridOpen ? styles.hidden : styles.full}
                  {...outOfReach(isGridOpen)}
                >
                  {scrollsItself ? children : <Contents>{children}</Contents>}
                </View>
                <Translated />
                <Busy />
              </>
            ) : (
              <NoPupil />
            )}
          </SignedIn>
        </View>
      }
    />
  );
}

const Page = createContext<RefObject<ScrollView | null> | undefined>(undefined);

/** Brings the beginning of the section into view, for what opens in place of it. */
export function useScrollToTop() {
  const page = useContext(Page);
  const begin = useNewBeginning();
  return () => {
    page?.current?.scrollTo({ y: 0, animated: false });
    begin();
  };
}

function Contents({ children }: { children: ReactNode }) {
  const page = useRef<ScrollView>(null);
  return (
    <ScrollView
      ref={page}
      style={styles.full}
      contentContainerStyle={styles.contents}
      keyboardShouldPersistTaps="handled"
      refreshControl={usePullToReload()}
    >
      <Page.Provider value={page}>{children}</Page.Provider>
    </ScrollView>
  );
}

/** A list that may be long, as all that a section shows. It scrolls itself. */
export const PupilList = <Row,>(props: FlatListProps<Row>) => (
  <FlatList
    style={styles.full}
    contentContainerStyle={styles.contents}
    initialNumToRender={6}
    windowSize={7}
    refreshControl={usePullToReload()}
    {...props}
  />
);

/** Pulling a section down loads the pupil's data anew. */
function usePullToReload() {
  const { setAlert } = useScreen();
  const { reload } = usePupil();
  const refresh = async () => {
    const { error } = await reload();
    if (error) setAlert({ alert: error });
  };
  return <PullToRefresh refreshing={false} onRefresh={refresh} />;
}

/** The data comes in Polish. */
function Translated() {
  const { lang } = useLang();
  const { isInFront } = useScreen();
  const root = useContext(CommonContext) as CommonContextValue;
  const { dataset } = usePupil();
  useEffect(() => {
    if (isInFront) translateShown(root, dataset, lang.title);
  }, [isInFront, root, dataset, lang]);
  return null;
}

/** While the data is loaded anew nothing in it can be touched. */
function Busy() {
  const { activityColor } = useCurrentTheme().themeStyles.shapes;
  const { profileLibrusRefreshing } = useContext(CommonContext) as CommonContextValue;
  if (!profileLibrusRefreshing) return null;
  return (
    <View style={styles.busy} role="progressbar" aria-busy>
      <ActivityIndicator size="large" color={activityColor} />
    </View>
  );
}

/** Somebody else has signed in, who chooses a pupil first. */
function NoPupil() {
  const { navigation, isInFront } = useScreen();
  useEffect(() => {
    if (isInFront) navigation?.dispatch(StackActions.popTo("StudentLibrusListFamily"));
  }, [isInFront, navigation]);
  return null;
}

const styles = StyleSheet.create({
  full: { flex: 1 },
  hidden: { display: "none" },
  contents: { paddingBottom: 40 },
  busy: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(0, 0, 0, .5)",
  },
});
