import { pictures } from "@assets/pictures";
import { ActivityIndicator, Image, Pressable, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { withCommonContext } from "@/services/context";
import { ScreenBase } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import { type Filling, isPlaced, isSameId } from "./filling";
import { conditionsOf, type ReportFilter } from "./filter";
import { FilterChips, type FilterProps } from "./filter-chips";
import { loadFillings } from "./load";
import { onRemoved } from "./removed";
import { ReportsMap } from "./reports-map";

interface Props extends FilterProps {
  openFilterForm: () => void;
}

interface State {
  fillings: readonly Filling[];
  loading: boolean;
  /** Of the chips, which push the map's buttons down. */
  filterHeight: number;
}

const askedFor = (filter: ReportFilter) => JSON.stringify([filter.ownFillings, ...conditionsOf(filter)]);

/** The reports that the filter lets through, on a map. */
class FillingsMapTab extends ScreenBase<Props, State> {
  static componentName = "FillingsMapTab";
  state: State = { fillings: [], loading: false, filterHeight: 0 };

  /** The request whose reply counts: a change of the filter voids the one before it. */
  private request?: object;
  private stopListening = () => {};

  componentDidMount() {
    super.componentDidMount();
    this.getFillings();
    this.stopListening = onRemoved((id) =>
      this.setState(({ fillings }) => ({
        fillings: fillings.filter((filling) => !isSameId(filling.id, id)),
      })),
    );
  }

  componentDidUpdate({ filter: before }: Props) {
    if (askedFor(this.props.filter) !== askedFor(before)) this.getFillings();
  }

  componentWillUnmount() {
    super.componentWillUnmount();
    this.request = undefined;
    this.stopListening();
  }

  getFillings = async () => {
    const { filter } = this.props;
    const request = {};
    this.request = request;
    // What the old filter let through has no place under the new one.
    this.setState({ fillings: [], loading: true });
    const own = Boolean(Common.key && filter.ownFillings);
    const received = await loadFillings(this.componentName, filter, own, "map");
    if (this.request !== request) return;
    this.setState({ loading: false });
    if (typeof received === "object") return this.setState({ fillings: received.filter(isPlaced) });
    const alert = this.t.text(`FILLINGS_MAP_NETWORK_${received}_ERROR`, "alerts");
    this.setAlert({ alert, onAlertClose: this.leave });
  };

  openFilling = ({ id }: Filling) => this.props.navigation?.navigate("FillingsView", { id });

  addFillingFromMap = () => this.props.navigation?.navigate(Common.user_id ? "FillingsAdd" : "Login", {});

  render() {
    const { fillings, loading, filterHeight } = this.state;
    const { filter, onFilter, onClear, openFilterForm } = this.props;
    return (
      <View style={sharedStyles.container}>
        <ReportsMap
          fillings={fillings}
          onOpen={this.openFilling}
          openFilterForm={openFilterForm}
          buttonsTop={filterHeight}
        />
        <View
          style={[styles.chips, { backgroundColor: this.themeStyles.shapes.backgroundColorSemitransparent }]}
        >
          <FilterChips
            {...{ filter, onFilter, onClear }}
            withOwn
            onHeight={(height) => this.setState({ filterHeight: height })}
          />
        </View>
        <Pressable
          role="button"
          aria-label={this.t.text("acc_add", "common")}
          onPress={this.addFillingFromMap}
          style={({ pressed }) => [styles.add, pressed && styles.pressed]}
        >
          <Image source={pictures["map/report-add"]} style={sharedStyles.both100} accessible={false} />
        </Pressable>
        {loading && (
          <View style={styles.cover} role="progressbar" aria-busy>
            <ActivityIndicator size="large" color="#ffffff" />
          </View>
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  chips: { position: "absolute", top: 0, left: 0, right: 0 },
  add: { position: "absolute", left: 20, bottom: 125, width: 90, height: 90 },
  pressed: { opacity: 0.7 },
  // The map can be moved, and the filter changed, before the reports are there.
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(0, 0, 0, 0.5)",
    pointerEvents: "none",
  },
});

export default withCommonContext(FillingsMapTab);
