import { screen } from "@/ui/screen";
import { StudentMenu } from "../pupil";
import { Mailbox } from "./mailbox/mailbox";

/** What the school and the parents write to each other. */
export default screen("StudentMessages", () => (
  <StudentMenu current="messages" scrollsItself>
    <Mailbox />
  </StudentMenu>
));
