import { StyleSheet, View } from "react-native";
import { useLang } from "@/services/context";
import { screen } from "@/ui/screen";
import { SectionTitle, StudentMenu } from "../pupil";
import { Notes } from "./notes";
import { BehaviourGrades, GradeCounts, HomeworkByMonth, PupilHeader } from "./profile";

/** A pupil's school year on one page. */
export default screen("StudentProfileLibrus", () => (
  <StudentMenu current="profile">
    <Profile />
  </StudentMenu>
));

function Profile() {
  const { t } = useLang("edziennik");
  return (
    <View style={styles.page}>
      <PupilHeader />
      <GradeCounts />
      <BehaviourGrades />
      <SectionTitle text={t.text("recent_warns")} />
      <Notes />
      <SectionTitle text={t.text("homeworks")} />
      <HomeworkByMonth />
    </View>
  );
}

const styles = StyleSheet.create({ page: { paddingTop: 16, paddingHorizontal: 16 } });
