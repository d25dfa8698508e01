import { LinearGradient } from "expo-linear-gradient";
import { useCurrentTheme } from "@/services/context";
import { screen, useOpeningNumber } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import { EventPages } from "./events/event-pages";

/** One event, with the others of the list from which it was opened. */
export default screen("Event", (opening) => (
  <LinearGradient colors={useCurrentTheme().themeStyles.bgGradientColors} style={sharedStyles.container}>
    <EventPages key={useOpeningNumber()} opening={opening} />
  </LinearGradient>
));
