import { View } from "react-native";
import { useLang } from "@/services/context";
import { screen } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import { announcements } from "../data/lists";
import { useRegister } from "../data/use-register";
import { StudentMenu } from "../frame/StudentMenu";
import { NoticeList } from "../notices/notices";
import { SectionTitle } from "../parts/section-title";
import { LatestGrades } from "./latest-grades";
import { Lessons } from "./lessons";
import { Tiles } from "./tiles";

/** An overview of the pupil's day. */
export default screen("StudentHomeLibrus", () => (
  <StudentMenu current="review">
    <Day />
  </StudentMenu>
));

function Day() {
  const { t } = useLang("edziennik");
  const { data: notices } = useRegister(announcements);
  return (
    <View style={sharedStyles.page}>
      <Tiles />
      <LatestGrades />
      <Lessons />
      {notices?.length !== 0 && <SectionTitle text={t.text("last_announcements")} />}
      <NoticeList />
    </View>
  );
}
