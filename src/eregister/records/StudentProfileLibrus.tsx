import { View } from "react-native";
import { useLang } from "@/services/context";
import { screen } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import { SectionTitle, StudentMenu } from "../pupil";
import { Notes } from "./notes";
import { BehaviourGrades, GradeCounts, HomeworkByMonth, PupilHeader } from "./profile";

/** The pupil's school year on one page. */
export default screen("StudentProfileLibrus", () => (
  <StudentMenu current="profile">
    <Profile />
  </StudentMenu>
));

function Profile() {
  const { t } = useLang("edziennik");
  return (
    <View style={sharedStyles.page}>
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
