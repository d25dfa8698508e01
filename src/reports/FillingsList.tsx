import { createRef } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { PullToRefresh } from "@/platform/pull-to-refresh";
import { withCommonContext } from "@/services/context";
import { ScreenBase } from "@/ui/screen";
import { onEachFocus } from "@/ui/screen/on-front";
import { Text } from "@/ui/text";
import type { Filling } from "./filling";
import { conditionsOf, orderOf } from "./filter";
import { FilterChips, type FilterProps } from "./filter-chips";
import { loadFillings } from "./load";
import { FillingRow } from "./row";
import { FillingRowSkeleton } from "./skeletons";

interface Props extends FilterProps {
  /** The person's own reports alone. */
  mode?: "my";
}

interface State {
  fillings: readonly Filling[];
  loading: boolean;
  /** The reports are being loaded anew while the old ones stay. */
  refreshing: boolean;
  loadedAll: boolean;
  openedId: Filling["id"] | null;
}

/** An opened report has its height by then. */
const SCROLL_AFTER = 512;

/** The reports that the filter lets through, page after page. */
class FillingsList extends ScreenBase<Props, State> {
  static componentName = "FillingsList";
  state: State = { fillings: [], loading: false, refreshing: false, loadedAll: false, openedId: null };

  private focusListenerRemove = () => {};
  private readonly list = createRef<FlatList<Filling>>();
  /** The last page that came. */
  private page = 0;
  /** The request whose reply counts: a reload voids the one before it. */
  private request?: object;

  componentDidMount() {
    super.componentDidMount();
    this.focusListenerRemove = onEachFocus(this.props.navigation, () =>
      this.state.fillings.length > 0 ? this.refresh() : this.getFillings(0),
    );
  }

  componentDidUpdate({ filter: before }: Props) {
    const { filter } = this.props;
    const asked = [conditionsOf(filter), orderOf(filter)];
    if (JSON.stringify(asked) === JSON.stringify([conditionsOf(before), orderOf(before)])) return;
    // What the old filter let through has no place under the new one.
    this.setState({ fillings: [] });
    this.getFillings(0);
  }

  componentWillUnmount() {
    super.componentWillUnmount();
    this.focusListenerRemove();
    this.request = undefined;
  }

  refresh = () => {
    this.setState({ refreshing: true });
    this.getFillings(0);
  };

  /** An empty list has an end too, which is no reason to ask for more. */
  getNextPage = () => {
    const { fillings, loadedAll } = this.state;
    if (fillings.length > 0 && !loadedAll && !this.request) this.getFillings(this.page + 1);
  };

  getFillings = async (page: number) => {
    const { filter, mode } = this.props;
    if (mode === "my" && !Common.key)
      return this.setState({ fillings: [], refreshing: false, loadedAll: true });
    const request = {};
    this.request = request;
    this.setState({ loading: true });
    if (page === 0) this.setState({ loadedAll: false });
    const received = await loadFillings(this.componentName, filter, mode === "my", page);
    if (this.request !== request) return;
    this.request = undefined;
    this.setState({ loading: false, refreshing: false });
    if (typeof received === "object") return this.take(received, page);
    const alert = this.t.text(`FILLINGS_LIST_NETWORK_${received}_ERROR`, "alerts");
    this.setAlert({ alert, onAlertClose: this.leave });
  };

  private take(received: Filling[], page: number) {
    this.page = page;
    const held = page === 0 ? [] : this.state.fillings;
    const ids = new Set(held.map(({ id }) => String(id)));
    // Reports that came in meanwhile have moved others to the next page.
    const added = received.filter(({ id }) => !ids.has(String(id))).map(Common.tools.applyFillingCategory);
    this.setState({ fillings: [...held, ...added], loadedAll: received.length === 0 });
    if (page === 0) this.setState({ openedId: null });
  }

  toggleOpen = (id: Filling["id"]) => {
    const isOpening = this.state.openedId !== id;
    this.setState({ openedId: isOpening ? id : null });
    if (isOpening) setTimeout(() => this.scrollTo(id), SCROLL_AFTER);
  };

  private scrollTo(id: Filling["id"]) {
    const index = this.state.fillings.findIndex((filling) => filling.id === id);
    if (index >= 0 && this.state.openedId === id) this.list.current?.scrollToIndex({ index });
  }

  renderItem = ({ item }: { item: Filling }) => (
    <FillingRow
      filling={item}
      isOpen={item.id === this.state.openedId}
      onToggle={this.toggleOpen}
      onRemoved={this.refresh}
      navigation={this.props.navigation}
    />
  );

  render() {
    const { fillings, loading, refreshing, loadedAll, openedId } = this.state;
    const { filter, onFilter, onClear } = this.props;
    const { shapes, buttonColors } = this.themeStyles;
    const isWaiting = fillings.length === 0 && loading && !refreshing;
    return (
      <View style={styles.page}>
        <FilterChips {...{ filter, onFilter, onClear }} />
        {isWaiting || Common.forceSkeletons ? (
          <View style={styles.contents}>
            <FillingRowSkeleton />
            <FillingRowSkeleton />
            <FillingRowSkeleton />
          </View>
        ) : (
          <FlatList
            ref={this.list}
            style={styles.page}
            data={fillings}
            extraData={openedId}
            keyExtractor={keyOf}
            renderItem={this.renderItem}
            contentContainerStyle={styles.contents}
            onEndReached={this.getNextPage}
            onEndReachedThreshold={1}
            onScrollToIndexFailed={ignore}
            initialNumToRender={5}
            maxToRenderPerBatch={4}
            windowSize={7}
            refreshControl={
              <PullToRefresh
                refreshing={refreshing}
                onRefresh={this.refresh}
                color={buttonColors.icons}
                backgroundColor={shapes.backgroundColor}
              />
            }
            ListEmptyComponent={loadedAll && !loading ? this.renderNothing() : null}
            ListFooterComponent={fillings.length > 0 && !loadedAll ? <FillingRowSkeleton /> : null}
          />
        )}
      </View>
    );
  }

  private renderNothing() {
    return (
      <Text style={[styles.nothing, { color: this.themeStyles.fontColors.light }]}>
        {this.t.text("no_fillings", "fillings")}
      </Text>
    );
  }
}

const keyOf = ({ id }: Filling) => String(id);
/** A report so far away that its place isn't known yet isn't scrolled to. */
const ignore = () => {};

const styles = StyleSheet.create({
  page: { flex: 1 },
  contents: { paddingTop: 10, paddingBottom: 40 },
  nothing: { marginTop: 60, fontFamily: "overpassregular", fontSize: 18, textAlign: "center" },
});

export default withCommonContext(FillingsList);
