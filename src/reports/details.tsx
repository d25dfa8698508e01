import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { api } from "@/services/api";
import { deliver } from "@/services/ask";
import { confirm } from "@/services/confirm";
import { useLang } from "@/services/context";
import { from, number } from "@/services/replies";
import { NothingCame } from "@/ui/answer/nothing-came";
import { IconButton } from "@/ui/button/icon-button";
import { Thumbnails } from "@/ui/picture/thumbnails";
import { Private } from "@/ui/private";
import { useScreen } from "@/ui/screen/use-screen";
import { EDGE } from "@/ui/styles";
import { Description } from "./description";
import { PhotoPager } from "./photos";
import { forgetReport, lookUp, useReport } from "./queries";
import type { Report } from "./report";
import { OpenedRowSkeleton, ReportSkeleton } from "./skeletons";

interface Props {
  id: Report["id"];
  /** Whether it is opened within a list, or on a screen of its own. */
  mode: "list" | "single";
}

/** All about one report. Its author can delete it. */
export function ReportDetails({ id, mode }: Props) {
  const { data: report, alert, refetch } = useReport(id);
  const isInList = mode === "list";
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each report
  useEffect(() => {
    if (!report) return;
    const { institution, user_id: author_id, category_id, category, address } = report;
    Common.logEvent("Filling Open", { id, institution, author_id, category_id, category, address });
  }, [report?.id]);

  if (!report && alert) return <NothingCame text={alert} onRetry={refetch} />;
  if (!report) return isInList ? <OpenedRowSkeleton /> : <ReportSkeleton />;
  const { thumbs, is_mine: isOwn } = report;
  const Page = isOwn ? Private : View;
  return (
    <Page style={styles.page}>
      {isInList && thumbs.length > 0 && <PhotoPager paths={thumbs} />}
      <Description report={report} isInList={isInList} />
      {!isInList && thumbs.length > 0 && (
        <View style={styles.photos}>
          <Thumbnails paths={thumbs} />
        </View>
      )}
      {isOwn && <DeleteButton id={id} leadsOut={!isInList} />}
    </Page>
  );
}

function DeleteButton({ id, leadsOut }: { id: Report["id"]; leadsOut: boolean }) {
  const { t } = useLang("alerts");
  const { name, leave } = useScreen();
  const [isDeleting, setDeleting] = useState(false);

  const remove = async () => {
    const question = t.text("FILLING_REMOVE_QUESTION");
    if (!(await confirm(t.text("FILLING_REMOVE_QUESTION_TITLE"), question, name))) return;
    setDeleting(true);
    const { problem } = await deliver(t, {
      what: `FillingsDelete ${id}`,
      send: () => api.fillings.delete(id),
      alerts: ["FILLING_REMOVE_NETWORK_FAILED_ERROR", "FILLING_REMOVE_NETWORK_UKNOWN_ERROR"],
      read: from({ success: number }, ({ success }) => success >= 0 || null),
      async find() {
        const kept = await lookUp(id);
        return kept === null || (kept && null);
      },
    });
    setDeleting(false);
    if (problem) return Common.setAlert({ alert: problem.alert });
    forgetReport(id);
    if (leadsOut) leave();
  };

  return (
    <IconButton
      icon="common/trash"
      label={t.text("acc_delete", "common")}
      size={28}
      tintColor="#b5352a"
      isBusy={isDeleting}
      onPress={remove}
      style={styles.delete}
    />
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 30 },
  photos: { paddingHorizontal: EDGE },
  delete: {
    alignSelf: "center",
    width: 64,
    height: 64,
    marginTop: 24,
    borderRadius: 32,
    backgroundColor: "#ffffff",
    boxShadow: "0 2px 6px rgba(0, 0, 0, 0.3)",
  },
});
