import { LinearGradient } from "expo-linear-gradient";
import { withCommonContext } from "@/services/context";
import { ScreenBase } from "@/ui/screen";
import { sharedStyles } from "@/ui/styles";
import { EventPages } from "./events/event-pages";

/** One event, and those beside it in the list that it was opened from. */
class Event extends ScreenBase {
  static componentName = "Event";
  backPress = this.leave;

  render() {
    return (
      <LinearGradient colors={this.themeStyles.bgGradientColors} style={sharedStyles.container}>
        <EventPages key={this.openingNumber} opening={this.parameters<"Event">()} />
      </LinearGradient>
    );
  }
}

export default withCommonContext(Event);
