import { ActivityIndicator } from "react-native";
import type { AlertKey } from "@/i18n";
import { agreementsOf } from "@/services/agreements";
import { api } from "@/services/api";
import { ask } from "@/services/ask";
import { hasConsented, loadConsents } from "@/services/consents";
import { replyData } from "@/services/http";
import { addNbspToStr } from "@/services/text";
import { AppButton } from "@/ui/app-button";
import { CheckboxRow } from "@/ui/checkbox-row";
import { ScreenBase } from "@/ui/screen";
import { InterestRows } from "../interest-rows";
import type { TabProps } from "./CardsPersonEdit";
import { Page } from "./page";

/** Where the consent to offers stands among the consents of the app. */
const OFFERS = 2;

interface State {
  /** The ids of the chosen ones, once they have arrived. */
  chosen?: ReadonlySet<number>;
  /** Whether the consent to offers was given before, which is for good; undefined until the city has said so. */
  given?: boolean;
  agreed: boolean;
  saving: boolean;
}

/** What the person wants to hear of. */
export class InterestsTab extends ScreenBase<TabProps, State> {
  static componentName = "InterestsTab";
  state: State = { agreed: false, saving: false };

  componentDidMount() {
    super.componentDidMount();
    this.loadInterests();
    this.loadConsent();
  }

  loadInterests = async () => {
    let failure: AlertKey = "PROFILE_INTERESTS_NETWORK_UKNNOWN_ERROR";
    try {
      const data = replyData(await api.cards.getPersonInterests(this.props.person.person_id));
      if (data?.interests?.status === 0) {
        const ids = data.interests.interests.map(Number).filter((id) => id > 0);
        return this.setState({ chosen: new Set(ids) });
      }
    } catch {
      failure = "PROFILE_INTERESTS_NETWORK_FAILED_ERROR";
    }
    this.setAlert({ alert: this.t.text(failure, "alerts"), onSettled: this.props.leave });
  };

  loadConsent = async () => {
    const consents = await loadConsents(this.props.person.person_id);
    if (typeof consents === "string") return this.say(consents);
    if (!consents.application?.[OFFERS]) return this.say("AGREEMENTS_NETWORK_FAILED_ERROR");
    const given = hasConsented(consents, "application", OFFERS);
    this.setState({ given, agreed: given });
  };

  toggle = (id: number) => {
    const chosen = new Set(this.state.chosen);
    if (!chosen.delete(id)) chosen.add(id);
    this.setState({ chosen });
  };

  save = async () => {
    const { chosen, given, agreed, saving } = this.state;
    // Before both have arrived, saving would replace what the person once chose.
    if (saving || !chosen || given === undefined) return;
    const ids = [...chosen].sort((one, other) => one - other).join(",");
    if (ids && !agreed) return this.say("PROFILE_INTERESTS_SAVE_AGREEMENTS_ERROR");
    const { person, onSaved } = this.props;
    this.setState({ saving: true });
    const { problem } = await ask(
      this.t,
      api.cards.setPersonInterest({
        interests: ids,
        agreement: agreed,
        personId: person.person_id ?? "",
      }),
      [
        "PROFILE_INTERESTS_SAVE_SUCCESS_NETWORK_FAILED_ERROR",
        "PROFILE_INTERESTS_SAVE_SUCCESS_NETWORK_UKNNOWN_ERROR",
      ],
      ({ interests }) => interests?.status === 0 || undefined,
    );
    this.setState({ saving: false });
    if (problem) this.setAlert({ alert: problem.alert });
    else this.say("PROFILE_INTERESTS_SAVE_SUCCESS", onSaved);
  };

  private say(key: AlertKey, onSettled?: () => void) {
    this.setAlert({ alert: this.t.text(key, "alerts"), onSettled });
  }

  render() {
    const { chosen, given, agreed, saving } = this.state;
    const consent = agreementsOf("application", this.lang.title)[OFFERS]?.title ?? "";
    return (
      <Page hint={this.t.text("select_category", "cards")}>
        {chosen && given !== undefined ? (
          <>
            <InterestRows
              isChosen={(id) => chosen.has(Number(id))}
              onToggle={(id) => this.toggle(Number(id))}
            />
            <CheckboxRow
              style={{ marginTop: 20 }}
              text={addNbspToStr(consent)}
              textStyle={{ color: this.themeStyles.fontColors.light, fontSize: 15, lineHeight: 21 }}
              getValue={() => agreed}
              grayed={given}
              onPress={() => {
                if (!given) this.setState({ agreed: !agreed });
              }}
            />
          </>
        ) : (
          <ActivityIndicator size="large" color={this.themeStyles.shapes.activityColor} />
        )}
        <AppButton
          text={this.t.text("change_interests", "cards").toUpperCase()}
          loading={saving}
          disabled={!chosen || given === undefined}
          onPress={this.save}
        />
      </Page>
    );
  }
}
