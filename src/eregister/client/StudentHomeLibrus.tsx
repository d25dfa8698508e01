import { withCommonContext } from "@/services/context";
import { ScreenBase } from "@/ui/screen";
import { StudentMenu } from "./frame/StudentMenu";

/** A pupil's day at a glance. */
class StudentHomeLibrus extends ScreenBase {
  static componentName = "StudentHomeLibrus";
  backPress = this.leave;

  render() {
    return <StudentMenu current="review">{null}</StudentMenu>;
  }
}

export default withCommonContext(StudentHomeLibrus);
