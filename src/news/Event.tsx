import { screen, useOpeningNumber } from "@/ui/screen";
import { Ground } from "@/ui/screen/ground";
import { EventPages } from "./events/event-pages";

/** One event, with the others of the list from which it was opened. */
export default screen("Event", (opening) => (
  <Ground>
    <EventPages key={useOpeningNumber()} opening={opening} />
  </Ground>
));
