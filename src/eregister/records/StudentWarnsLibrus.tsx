import { View } from "react-native";
import { screen } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import { StudentMenu } from "../pupil";
import { Notes } from "./notes";

/** The teachers' notes about the pupil. */
export default screen("StudentWarnsLibrus", () => (
  <StudentMenu current="warnings">
    <View style={sharedStyles.page}>
      <Notes />
    </View>
  </StudentMenu>
));
