import { StyleSheet, View } from "react-native";
import { useLang, withCommonContext } from "@/services/context";
import { ScreenBase } from "@/ui/screen";
import { StudentMenu } from "./frame/StudentMenu";
import { LatestGrades } from "./home/latest-grades";
import { Lessons } from "./home/lessons";
import { Tiles } from "./home/tiles";
import { NoticeList, OpenNotice, useOpenNotice } from "./notices/notices";
import { usePupil } from "./pupil";
import { SectionTitle } from "./section-title";

/** A pupil's day at a glance. */
class StudentHomeLibrus extends ScreenBase {
  static componentName = "StudentHomeLibrus";
  backPress = this.leave;

  render() {
    return (
      <StudentMenu current="review">
        <Day />
      </StudentMenu>
    );
  }
}

function Day() {
  const { t } = useLang("edziennik");
  const { announcements } = usePupil().dataset;
  const { opened, open, close } = useOpenNotice();
  if (opened) return <OpenNotice notice={opened} onClose={close} />;
  return (
    <View style={styles.page}>
      <Tiles />
      <LatestGrades />
      <Lessons />
      {announcements?.length !== 0 && <SectionTitle text={t.text("last_announcements")} />}
      <NoticeList onOpen={open} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { paddingTop: 12, paddingHorizontal: 16 } });

export default withCommonContext(StudentHomeLibrus);
