import { Common, isLoggedIn } from "@/common";
import type { Translator } from "@/i18n";
import { type Consents, hasConsented, loadConsents } from "@/services/consents";
import type { Navigation } from "@/services/context";
import { ConsentRow } from "@/ui/consent-row";

const place = ["assistant", 2] as const;

/** The city may answer only with the person's consent: it was given before, or is ticked in the form. */
export class ContactConsent {
  ticked = false;
  /** What the person has agreed to; undefined until the city has said so. */
  consents?: Consents;

  constructor(private readonly redraw: () => void) {}

  get isGiven() {
    return this.ticked || hasConsented(this.consents, ...place);
  }

  readonly tick = (ticked: boolean) => {
    this.ticked = ticked;
    this.redraw();
  };

  /** Asks the city. Without an answer nothing can be sent: the person reads it, and `leave` runs. */
  async load(screen: string, t: Translator, leave: () => void) {
    const consents = isLoggedIn() ? await loadConsents() : {};
    if (typeof consents === "string")
      return Common.setAlert({ whenFocused: screen, alert: t.text(consents, "alerts"), onAlertClose: leave });
    this.consents = consents;
    this.redraw();
  }
}

export function ContactConsentRow({
  consent,
  navigation,
}: {
  consent: ContactConsent;
  navigation?: Navigation;
}) {
  if (!consent.consents) return null;
  const [folder, position] = place;
  return (
    <ConsentRow
      {...{ folder, position, navigation }}
      consents={consent.consents}
      ticked={consent.ticked}
      onChange={consent.tick}
    />
  );
}
