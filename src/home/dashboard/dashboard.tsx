import { type ReactElement, useRef } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { Common, useCommon } from "@/common";
import { QuizWidget } from "@/community";
import { type Navigation, useCurrentTheme, useLang } from "@/services/context";
import { NothingCame } from "@/ui/answer/nothing-came";
import { PullToRefresh } from "@/ui/list/pull-to-refresh";
import { ScreenLayout } from "@/ui/screen";
import { Footer, type FooterHandle } from "@/ui/screen/footer";
import { MainSkeleton } from "../skeletons";
import { Announcements } from "./announcements";
import { Banners } from "./banners";
import { CardHintPanel } from "./card-hint-panel";
import { Events } from "./events";
import { News } from "./news";
import { WeatherTile } from "./weather-tile";

interface Props {
  navigation?: Navigation;
  refreshing: boolean;
  onRefresh: () => void;
}

/** The contents of the dashboard, once the introduction is over. */
export function Dashboard(props: Props) {
  const { t } = useLang("alerts");
  const { shapes } = useCurrentTheme().themeStyles;
  const isOnboarded = useCommon(({ onboarded }) => Boolean(onboarded));
  const hasData = useCommon(({ startup_data }) => Object.values(startup_data).some(Boolean));
  const footer = useRef<FooterHandle>(null);
  if (!isOnboarded || (!hasData && props.refreshing))
    return (
      <View style={[styles.full, { backgroundColor: shapes.backgroundColor }]}>
        <MainSkeleton />
      </View>
    );
  return (
    <ScreenLayout isDiagonal>
      {/* The start has waited for the data, so there is none because it has failed. */}
      {!hasData && (
        <View style={styles.missing}>
          <NothingCame text={t.text("APP_STARTUP_NETWORK_FAILED_ERROR")} onRetry={props.onRefresh} />
        </View>
      )}
      {hasData && !Common.hooks.hideMain && (
        <Page {...props} onScroll={(event) => footer.current?.animate(event)} />
      )}
      <Footer ref={footer} />
    </ScreenLayout>
  );
}

function Page({ refreshing, onRefresh, onScroll, ...props }: Props & { onScroll: FooterHandle["animate"] }) {
  const { t } = useLang("main");
  const { fontColors } = useCurrentTheme().themeStyles;
  const sections = useSections(props);
  return (
    <FlatList
      role="main"
      aria-label={t.text("main")}
      data={sections}
      renderItem={({ item }) => item.section}
      keyExtractor={({ key }) => key}
      initialNumToRender={2}
      maxToRenderPerBatch={1}
      windowSize={15}
      scrollEventThrottle={3}
      onScroll={onScroll}
      refreshControl={
        <PullToRefresh
          answer={{ refetch: onRefresh }}
          isLoading={refreshing}
          color={fontColors.selectableSelected}
        />
      }
      contentContainerStyle={styles.page}
    />
  );
}

/** The sections from top to bottom, each with a key of its own. */
function useSections({ navigation }: Pick<Props, "navigation">): { key: string; section: ReactElement }[] {
  // A section without data from the city is left out. Each is followed for itself: other start-up data draw nothing here.
  const alerts = useCommon(({ startup_data }) => startup_data.alerts);
  const banners = useCommon(({ startup_data }) => startup_data.banners);
  const events = useCommon(({ startup_data }) => startup_data.events);
  const categories = useCommon(({ startup_data }) => startup_data.contents_categories);
  return [
    { key: "card_hints", section: <CardHintPanel navigation={navigation} /> },
    { key: "alerts", section: <>{alerts && <Announcements posts={alerts} navigation={navigation} />}</> },
    ...(categories ?? []).map((category) => ({
      key: `category-${category.id}`,
      section: <News category={category} navigation={navigation} />,
    })),
    { key: "quiz", section: <QuizWidget navigation={navigation} /> },
    { key: "weather", section: <WeatherTile navigation={navigation} /> },
    { key: "banners", section: <>{banners && <Banners banners={banners} />}</> },
    { key: "events", section: <>{events && <Events events={events} navigation={navigation} />}</> },
  ];
}

const styles = StyleSheet.create({
  full: { flex: 1 },
  missing: { flex: 1, justifyContent: "center" },
  page: { paddingTop: 20, paddingBottom: 70 },
});
