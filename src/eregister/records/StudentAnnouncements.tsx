import { StyleSheet, View } from "react-native";
import { useCurrentTheme, useLang, withCommonContext } from "@/services/context";
import { ScreenBase } from "@/ui/screen";
import { Text } from "@/ui/text";
import { NoticeList, OpenNotice, StudentMenu, useOpenNotice, usePupil } from "../pupil";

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
  const { fontColors } = useCurrentTheme().themeStyles;
  const { announcements } = usePupil().dataset;
  const { opened, open, close } = useOpenNotice();
  if (opened) return <OpenNotice notice={opened} onClose={close} />;
  return (
    <View style={styles.page}>
      {announcements?.length === 0 && (
        <Text style={[styles.empty, { color: fontColors.light }]}>{t.text("no_announcements")}</Text>
      )}
      <NoticeList onOpen={open} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 16, paddingHorizontal: 16 },
  empty: { marginTop: 30, fontSize: 18, textAlign: "center" },
});

export default withCommonContext(StudentAnnouncements);
