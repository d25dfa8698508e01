import { View } from "react-native";
import { useLang } from "@/services/context";
import { screen } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import { announcements, EmptyList, StudentMenu, useRegister } from "../pupil";
import { NoticeList } from "./notices";

export default screen("StudentAnnouncements", () => (
  <StudentMenu current="announcements">
    <Announcements />
  </StudentMenu>
));

function Announcements() {
  const { t } = useLang("edziennik");
  const { data } = useRegister(announcements);
  return (
    <View style={sharedStyles.page}>
      {data?.length === 0 && <EmptyList text={t.text("no_announcements")} />}
      <NoticeList />
    </View>
  );
}
