import { DateTime } from "luxon";
import { useState } from "react";
import { SignedIn } from "@/account";
import { translateDefault } from "@/i18n";
import { useLang } from "@/services/context";
import type { RouteParameters } from "@/services/routes";
import { useIsSignedIn } from "@/services/session";
import { ScreenLayout, screen } from "@/ui/screen";
import { useCaption } from "@/ui/screen/captions";
import { useScreen } from "@/ui/screen/use-screen";
import { CardNeeded, ForGuests } from "./who-may-book";
import { Wizard } from "./wizard";

const CARD_ISSUED = 4;

/**
 * For developers: a time that replaces the current one, as year, month, day, hour and minute. It also opens the
 * calendar.
 */
function pretendedTime(debugHours: string | undefined): DateTime | undefined {
  if (!debugHours) return;
  const [year, month, day, hour, minute] = debugHours.split(".").map(Number);
  return DateTime.fromObject({ year, month, day, hour, minute });
}

const login = {
  additionalTopComponent: <ForGuests />,
  noTitle: true,
  noGradient: true,
  noBackground: true,
};

/** Books a visit at the city hall. */
function Reservation({ debugHours }: RouteParameters<"Reservation">) {
  const { t } = useLang("reservation");
  const { leave } = useScreen();
  const [pretended] = useState(() => pretendedTime(debugHours));
  const isSignedIn = useIsSignedIn();
  useCaption({
    name: isSignedIn ? translateDefault.text("title", "reservation") : translateDefault.text("login", "auth"),
  });
  return (
    <ScreenLayout title={t.text("title")}>
      <SignedIn login={login}>
        {(person) =>
          // The card in use stays valid while it is being renewed, and also if the renewal is withdrawn.
          [person.card_info?.card_state, person.last_card_state].includes(CARD_ISSUED) ? (
            <Wizard key={person.person_id} person={person} pretended={pretended} />
          ) : (
            <CardNeeded state={person.last_card_state ?? 0} onBack={leave} />
          )
        }
      </SignedIn>
    </ScreenLayout>
  );
}

export default screen("Reservation", Reservation);
