import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { PagedList } from "@/ui/list/paged-list";
import { useOpenedEntry } from "@/ui/list/use-opened-entry";
import { Private } from "@/ui/private";
import { LayoutStyles } from "@/ui/styles";
import { FilterChips, type FilterProps } from "./filter-chips";
import { useReportList } from "./queries";
import { ReportRow } from "./row";
import { RowSkeleton } from "./skeletons";

interface Props extends FilterProps {
  /** Only the user's own reports. */
  mode?: "my";
}

/** The reports that match the filter. One at a time can be opened. */
export function ReportList({ mode, ...chips }: Props) {
  const { t } = useLang("fillings");
  const reports = useReportList(chips.filter, mode === "my");
  const { list, openedId, toggle } = useOpenedEntry(reports.data);
  const { width } = LayoutStyles.get().fieldsContainer;
  const Page = mode === "my" ? Private : View;
  return (
    <Page style={styles.page}>
      <FilterChips {...chips} />
      <PagedList
        ref={list}
        pages={reports}
        renderItem={({ item }) => (
          <ReportRow report={item} width={width} isOpen={item.id === openedId} onToggle={toggle} />
        )}
        extraData={openedId}
        skeleton={<RowSkeleton />}
        empty={t.text("no_fillings")}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
