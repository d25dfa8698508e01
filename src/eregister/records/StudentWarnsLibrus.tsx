import { StyleSheet, View } from "react-native";
import { withCommonContext } from "@/services/context";
import { ScreenBase } from "@/ui/screen";
import { StudentMenu } from "../pupil";
import { Notes } from "./notes";

/** What teachers noted about the pupil. */
class StudentWarnsLibrus extends ScreenBase {
  static componentName = "StudentWarnsLibrus";
  backPress = this.leave;

  render() {
    return (
      <StudentMenu current="warnings">
        <View style={styles.page}>
          <Notes />
        </View>
      </StudentMenu>
    );
  }
}

const styles = StyleSheet.create({ page: { paddingTop: 16, paddingHorizontal: 16 } });

export default withCommonContext(StudentWarnsLibrus);
