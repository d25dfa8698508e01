import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { screen } from "@/ui/screen";
import { StudentMenu } from "./frame/StudentMenu";
import { LatestGrades } from "./home/latest-grades";
import { Lessons } from "./home/lessons";
import { Tiles } from "./home/tiles";
import { announcements } from "./lists";
import { NoticeList, OpenNotice, useOpenNotice } from "./notices/notices";
import { useRegister } from "./pupil";
import { SectionTitle } from "./section-title";

/** A pupil's day at a glance. */
export default screen("StudentHomeLibrus", () => (
  <StudentMenu current="review">
    <Day />
  </StudentMenu>
));

function Day() {
  const { t } = useLang("edziennik");
  const { data: notices } = useRegister(announcements);
  const { opened, open, close } = useOpenNotice();
  if (opened) return <OpenNotice notice={opened} onClose={close} />;
  return (
    <View style={styles.page}>
      <Tiles />
      <LatestGrades />
      <Lessons />
      {notices?.length !== 0 && <SectionTitle text={t.text("last_announcements")} />}
      <NoticeList onOpen={open} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { paddingTop: 12, paddingHorizontal: 16 } });
