import { pictures } from "@assets/pictures";
import { useCallback, useState } from "react";
import { Image, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { BusyLayer } from "@/ui/answer/busy";
import { NothingCame } from "@/ui/answer/nothing-came";
import { Pressable } from "@/ui/button/pressable";
import { useScreen } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";
import { FilterChips, type FilterProps } from "./filter-chips";
import { useReportsOnMap } from "./queries";
import type { ReportOnMap } from "./report";
import { ReportsMap } from "./reports-map";

interface Props extends FilterProps {
  openFilterForm: () => void;
}

/** The reports that match the filter, on a map. */
export function ReportsMapTab({ openFilterForm, ...chips }: Props) {
  const { t } = useLang("common");
  const { shapes } = useCurrentTheme().themeStyles;
  const { navigation } = useScreen();
  const reports = useReportsOnMap(chips.filter);
  /** The height of the chips, which push the map's buttons down. */
  const [filterHeight, setFilterHeight] = useState(0);
  const open = useCallback(
    ({ id }: ReportOnMap) => navigation?.navigate("FillingsView", { id }),
    [navigation],
  );
  return (
    <View style={sharedStyles.container}>
      <ReportsMap
        filter={chips.filter}
        reports={reports.data}
        onOpen={open}
        openFilterForm={openFilterForm}
        buttonsTop={filterHeight}
      />
      {reports.alert && !reports.data && (
        <View style={[styles.cover, { backgroundColor: shapes.backgroundColor }]}>
          <NothingCame text={reports.alert} onRetry={reports.refetch} />
        </View>
      )}
      <View style={[styles.chips, { backgroundColor: shapes.backgroundColorSemitransparent }]}>
        <FilterChips {...chips} withOwn onHeight={setFilterHeight} />
      </View>
      <Pressable
        role="button"
        aria-label={t.text("acc_add")}
        onPress={() => navigation?.navigate(Common.user_id ? "FillingsAdd" : "Login")}
        style={styles.add}
      >
        <Image source={pictures["map/report-add"]} style={sharedStyles.both100} accessible={false} />
      </Pressable>
      {reports.isLoading && <BusyLayer isOpen />}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { position: "absolute", top: 0, left: 0, right: 0 },
  add: { position: "absolute", left: 20, bottom: 125, width: 90, height: 90 },
  cover: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
});
