import { screen } from "@/ui/screen";
import { StudentMenu } from "../pupil";
import { Mailbox } from "./mailbox/mailbox";

/** Messages between the school and the parents. */
export default screen("StudentMessages", () => (
  <StudentMenu current="messages" scrollsItself>
    <Mailbox />
  </StudentMenu>
));
