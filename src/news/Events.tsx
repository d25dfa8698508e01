import { DateTime } from "luxon";
import { withCommonContext } from "@/services/context";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { TopBar } from "@/ui/top-bar";
import { EventCalendar } from "./events/event-calendar";

/** What there is to do in the city, day by day. */
class Events extends ScreenBase {
  static componentName = "Events";
  backPress = this.leave;

  /** An event's time is that on the city's clocks, as if it were UTC. */
  private get start() {
    const { date } = this.parameters<"Events">();
    const day = date ? DateTime.fromMillis(Number(date), { zone: "utc" }) : DateTime.now();
    return `${day.toISODate()}`;
  }

  render() {
    return (
      <ScreenLayout
        topMenu={<TopBar navigation={this.props.navigation} title={this.t.text("title", "events")} />}
        page={<EventCalendar key={this.openingNumber} start={this.start} />}
      />
    );
  }
}

export default withCommonContext(Events);
