import { StyleSheet, View } from "react-native";
import { screen } from "@/ui/screen";
import { StudentMenu } from "../pupil";
import { Notes } from "./notes";

/** What teachers noted about the pupil. */
export default screen("StudentWarnsLibrus", () => (
  <StudentMenu current="warnings">
    <View style={styles.page}>
      <Notes />
    </View>
  </StudentMenu>
));

const styles = StyleSheet.create({ page: { paddingTop: 16, paddingHorizontal: 16 } });
