import { StyleSheet } from "react-native";
import { Common } from "@/common";
import type { Translator } from "@/i18n";
import { type AgreementFolder, agreementsOf } from "@/services/agreements";
import { type Navigation, useCurrentTheme, useLang } from "@/services/context";
import { replyData } from "@/services/http";
import { CheckboxRow } from "./checkbox-row";

/** Where the consent stands among the agreements, the same in every language. */
type Place = readonly [folder: AgreementFolder, position: number];

type Flags = { readonly [folder: string]: readonly ({ state?: number | string } | undefined)[] | undefined };

/**
 * The consent that a form needs: the person has given it before, or ticks it here.
 *
 *     consent = new Consent(["assistant", 2], () => this.forceUpdate());
 *     this.consent.load(this.componentName, this.t, leave);
 *     if (!this.consent.isGiven) …
 *     <ConsentRow consent={this.consent} navigation={navigation} />
 */
export class Consent {
  private ticked = false;
  private flags?: Flags;

  constructor(
    readonly place: Place,
    private readonly redraw: () => void,
  ) {}

  /** What the person has agreed to is known; until then nobody can tick. */
  get isLoaded() {
    return this.flags !== undefined;
  }

  get wasGivenBefore() {
    const [folder, position] = this.place;
    return Number(this.flags?.[folder]?.[position]?.state) > 0;
  }

  get isGiven() {
    return this.ticked || this.wasGivenBefore;
  }

  readonly toggle = () => {
    if (this.wasGivenBefore) return;
    this.ticked = !this.ticked;
    this.redraw();
  };

  /** Asks the city. If that fails the person reads it, and `leave` runs: the form can't be sent. */
  async load(screen: string, t: Translator, leave: () => void) {
    const flags = Common.isLoggedIn() ? await flagsOfPerson(screen) : {};
    if (typeof flags === "string")
      return Common.setAlert({ whenFocused: screen, alert: t.text(flags, "alerts"), onAlertClose: leave });
    this.flags = flags;
    this.redraw();
  }
}

/** The person's flags, or the name of the text that says why there are none. */
async function flagsOfPerson(screen: string): Promise<Flags | string> {
  try {
    const data = replyData(await Common.API.cards.getPersonAgreements(screen));
    if (!data) return "AGREEMENTS_NETWORK_FAILED_ERROR";
    const flags = data.agreements?.agreements;
    return Object.keys(flags ?? {}).length ? flags : "AGREEMENTS_NETWORK_UKNNOWN_ERROR";
  } catch {
    return "AGREEMENTS_NETWORK_FAILED_ERROR";
  }
}

export function ConsentRow({ consent, navigation }: { consent: Consent; navigation?: Navigation }) {
  const { lang } = useLang();
  const { fontColors } = useCurrentTheme().themeStyles;
  if (!consent.isLoaded) return null;
  const [folder, position] = consent.place;
  const textIn = (language: string) => agreementsOf(folder, language)[position];
  const getTranslatedContent = (language: string) => {
    const { title, textFormatted } = textIn(language) ?? {};
    return { title, innerTitle: title, textFormatted };
  };
  return (
    <CheckboxRow
      text={Common.tools.addNbspToStr(textIn(lang.title)?.short ?? "")}
      textStyle={[styles.text, { color: fontColors.light }]}
      style={styles.row}
      getValue={() => consent.isGiven}
      grayed={consent.wasGivenBefore}
      onPress={consent.toggle}
      infoAction={() => navigation?.navigate("TextReader", { subtitle: "", getTranslatedContent })}
    />
  );
}

const styles = StyleSheet.create({
  row: { marginTop: 10, justifyContent: "space-between" },
  text: { fontFamily: "overpassregular", fontSize: 15, lineHeight: 20 },
});
