import { DateTime } from "luxon";
import { SignedIn } from "@/account";
import { Common, isLoggedIn } from "@/common";
import { translateDefault } from "@/i18n";
import { withCommonContext } from "@/services/context";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { Steps } from "@/ui/steps";
import { TopBar } from "@/ui/top-bar";
import { CardNeeded, ForGuests } from "./who-may-book";
import { type Step, Wizard } from "./wizard";

const CARD_ISSUED = 4;

/** For developers: year, month, day, hour and minute that stand for now, with the calendar open. */
function pretendedTime(debugHours: string | undefined): DateTime | undefined {
  if (!debugHours) return;
  const [year, month, day, hour, minute] = debugHours.split(".").map(Number);
  return DateTime.fromObject({ year, month, day, hour, minute });
}

/** Books a visit at the city hall. */
class Reservation extends ScreenBase {
  static componentName = "Reservation";
  private readonly pretended = pretendedTime(
    (this.props.route?.params as { debugHours?: string } | undefined)?.debugHours,
  );
  private readonly steps = new Steps<Step>(this.pretended && ["time"]);

  backPress = () => {
    if (this.pretended || !this.steps.back()) this.leave();
  };

  screenName = () =>
    isLoggedIn() ? translateDefault.text("title", "reservation") : translateDefault.text("login", "auth");

  render() {
    return (
      <ScreenLayout
        topMenu={
          <TopBar
            navigation={this.props.navigation}
            title={this.t.text("title", "reservation")}
            alternativeBack={() => Common.closeAlertOrExecute(this.backPress)}
            getScreenName={this.screenName}
          />
        }
        page={
          <SignedIn
            login={{
              additionalTopComponent: <ForGuests />,
              noTitle: true,
              noGradient: true,
              noBackground: true,
            }}
          >
            {(person) =>
              Number(person.last_card_state) === CARD_ISSUED ? (
                <Wizard
                  key={person.person_id}
                  person={person}
                  steps={this.steps}
                  pretended={this.pretended}
                  onBack={this.backPress}
                />
              ) : (
                <CardNeeded state={Number(person.last_card_state)} onBack={this.backPress} />
              )
            }
          </SignedIn>
        }
      />
    );
  }
}

export default withCommonContext(Reservation);
