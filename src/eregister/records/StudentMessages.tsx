import { withCommonContext } from "@/services/context";
import { ScreenBase } from "@/ui/screen";
import { StudentMenu } from "../pupil";
import { Mailbox } from "./mailbox/mailbox";

/** What the school and the parents write to each other. */
class StudentMessages extends ScreenBase {
  static componentName = "StudentMessages";
  backPress = this.leave;

  render() {
    return (
      <StudentMenu current="messages" scrollsItself>
        <Mailbox />
      </StudentMenu>
    );
  }
}

export default withCommonContext(StudentMessages);
