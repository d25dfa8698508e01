import { StyleSheet, View } from "react-native";
import { useLang, withCommonContext } from "@/services/context";
import { ScreenBase } from "@/ui/screen";
import { EmptyList, NoticeList, OpenNotice, StudentMenu, useOpenNotice, usePupil } from "../pupil";

/** What the school tells everybody. */
class StudentAnnouncements extends ScreenBase {
  static componentName = "StudentAnnouncements";
  backPress = this.leave;

  render() {
    return (
      <StudentMenu current="announcements">
        <Announcements />
      </StudentMenu>
    );
  }
}

function Announcements() {
  const { t } = useLang("edziennik");
  const { announcements } = usePupil().dataset;
  const { opened, open, close } = useOpenNotice();
  if (opened) return <OpenNotice notice={opened} onClose={close} />;
  return (
    <View style={styles.page}>
      {announcements?.length === 0 && <EmptyList text={t.text("no_announcements")} />}
      <NoticeList onOpen={open} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 16, paddingHorizontal: 16 },
});

export default withCommonContext(StudentAnnouncements);
