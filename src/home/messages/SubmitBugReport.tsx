import { pictures } from "@assets/pictures";
import { Image, StyleSheet, View } from "react-native";
import type { TextKey } from "@/i18n";
import { api } from "@/services/api";
import { ask, type Problem } from "@/services/ask";
import { withCommonContext } from "@/services/context";
import { openDraft } from "@/services/drafts";
import { validateEmail } from "@/services/text";
import { AppButton } from "@/ui/app-button";
import { ThemedDropdown } from "@/ui/dropdown";
import { FormFields } from "@/ui/form-fields";
import { CachedSvgImage } from "@/ui/icon";
import { ScreenBase, type ScreenProps } from "@/ui/screen";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";
import { ContactConsent, ContactConsentRow } from "./consent";
import { runDeveloperCode } from "./developer-codes";
import { MessagePage } from "./message-page";
import { choosePicture, MOST_PICTURES, Thumbnails } from "./pictures";

const SHORTEST_DESCRIPTION = 10;

/** As the city numbers them. */
const PROBLEM = 0;
const SUGGESTION = 1;

interface State {
  kind: typeof PROBLEM | typeof SUGGESTION;
  /** The part of the app that is concerned, and the priority; the first of each list until the person chooses. */
  part?: string;
  priority?: string;
  /** As data addresses. */
  chosen: readonly string[];
  progress: "open" | "sending" | "sent";
}

const untouched: Omit<State, "progress"> = {
  kind: PROBLEM,
  part: undefined,
  priority: undefined,
  chosen: [],
};

/** A problem with the app, or an idea for it. */
class SubmitBugReport extends ScreenBase<object, State> {
  static componentName = "SubmitBugReport";
  private readonly draft = openDraft("SubmitBugReport", {
    email: (this.profile || undefined)?.email ?? "",
    text: "",
    ...untouched,
  });
  private readonly fields = new FormFields<"email" | "text">(this.draft.values, () => this.forceUpdate());
  state: State = this.firstState();

  private firstState(): State {
    const { kind, part, priority, chosen } = this.draft.values;
    return { kind, part, priority, chosen, progress: "open" };
  }

  private readonly consent = new ContactConsent(() => this.forceUpdate());

  backPress = this.leave;

  componentDidMount() {
    super.componentDidMount();
    this.consent.load(this.componentName, this.t, this.leave);
  }

  componentDidUpdate(before: ScreenProps) {
    if (this.state.progress !== "sent") this.draft.keep(this.state);
    if (before.langs.lang !== this.lang) this.setState({ part: undefined, priority: undefined });
    if (before.profile === this.profile || !this.profile) return;
    this.fields.suggest("email", this.profile.email);
    this.forceUpdate();
  }

  private text = (key: TextKey<"about", "report">) => this.t.text(`report.${key}`, "about");
  private options = (key: "options1" | "options2"): readonly string[] => this.t(`report.${key}`, "about");

  private readonly addPicture = async () => {
    const picture = await choosePicture();
    if (picture) this.setState(({ chosen }) => ({ chosen: [...chosen, picture].slice(0, MOST_PICTURES) }));
  };

  private readonly deletePicture = (index: number) =>
    this.setState(({ chosen }) => ({ chosen: chosen.filter((_, other) => other !== index) }));

  private readonly send = async () => {
    const { email, text } = this.fields.read();
    if (runDeveloperCode(email, this.props.navigation)) return;
    if (!this.consent.isGiven) {
      this.setAlert({ alert: this.t.text("CONTACT_AGREEMENTS_ERROR", "alerts") });
      return;
    }
    if (this.refuse(email, text)) return;
    const { kind, chosen } = this.state;
    const [firstPart = ""] = this.options("options1");
    const [firstPriority = ""] = this.options("options2");
    const { part = firstPart, priority = firstPriority } = this.state;
    this.setState({ progress: "sending" });
    const report = {
      email,
      reportType: kind,
      section: part,
      subsection: priority,
      text,
      photos: chosen,
      agreement: true,
    };
    const { problem } = await ask(this.t, api.contact.submitBugReport(report), ["BUGREPORT_CANT_SEND"]);
    if (problem) return this.fail(problem);
    this.draft.end();
    this.setState({ progress: "sent" });
  };

  private refuse(email: string, text: string) {
    const isRefused = this.fields.refuse({
      email: !validateEmail(email) && this.text("errors.no_email"),
      text: !text
        ? this.text("errors.no_contents")
        : text.length < SHORTEST_DESCRIPTION && this.text("errors.contents_too_short"),
    });
    if (isRefused)
      this.setAlert({ alertTitle: "Błąd", alert: this.t.text("BUGREPORT_WATCH_ERRORS_IN_FORM", "alerts") });
    return isRefused;
  }

  private fail({ alert, errors }: Problem) {
    this.setState({ progress: "open" });
    this.fields.refuse(errors);
    this.setAlert({ alertTitle: this.t.text("TITLE_ERROR", "alerts"), alert });
  }

  render() {
    return (
      <MessagePage title={this.text("title")} navigation={this.props.navigation} onBack={this.leave}>
        {this.state.progress === "sent" ? this.pageEnd() : this.pageForm()}
      </MessagePage>
    );
  }

  private pageForm() {
    const { kind, chosen, progress } = this.state;
    const parts = this.options("options1");
    const priorities = this.options("options2");
    return (
      <>
        {this.renderLabel("email")}
        <TextField
          {...this.fields.field("email")}
          placeholder={this.text("email")}
          noPlaceholder
          keyboardType="email-address"
        />
        {this.renderLabel("type")}
        <View style={styles.kinds} role="radiogroup" aria-label={this.text("type")}>
          {this.renderKind(PROBLEM, "error")}
          {this.renderKind(SUGGESTION, "advice")}
        </View>
        {this.renderList("option", parts, this.state.part, (part) => this.setState({ part }))}
        {kind === PROBLEM &&
          this.renderList("priority", priorities, this.state.priority, (priority) =>
            this.setState({ priority }),
          )}
        {this.renderLabel("descr")}
        <TextField
          {...this.fields.field("text")}
          placeholder={this.text("descr")}
          noPlaceholder
          multiline
          multilineHeight={100}
        />
        <Thumbnails chosen={chosen} onDelete={this.deletePicture} />
        {chosen.length < MOST_PICTURES && (
          <AppButton
            mode="framed.little"
            style={styles.add}
            text={this.text("add_pic")}
            onPress={this.addPicture}
          />
        )}
        <ContactConsentRow consent={this.consent} navigation={this.props.navigation} />
        <AppButton
          text={this.text("send").toUpperCase()}
          onPress={this.send}
          loading={progress === "sending"}
        />
      </>
    );
  }

  private renderLabel(key: TextKey<"about", "report">) {
    return (
      <Text style={[styles.label, { color: this.themeStyles.fontColors.blueLight }]}>{this.text(key)}</Text>
    );
  }

  private renderList(
    key: TextKey<"about", "report">,
    texts: readonly string[],
    selected = texts[0],
    onChange: (text: string) => void,
  ) {
    return (
      <>
        {this.renderLabel(key)}
        <View style={styles.list}>
          <ThemedDropdown
            data={texts.map((value) => ({ value }))}
            selected={selected}
            itemCount={texts.length}
            accessibilityLabel={this.text(key)}
            onChangeText={onChange}
          />
        </View>
      </>
    );
  }

  private renderKind(kind: State["kind"], key: TextKey<"about", "report">) {
    const isChosen = kind === this.state.kind;
    const check = (
      <CachedSvgImage
        pngSource={pictures["common/check"]}
        style={styles.check}
        tintColor={this.themeStyles.buttonColors.icons}
      />
    );
    return (
      <AppButton
        mode="framed"
        style={styles.kind}
        text={this.text(key)}
        highlighted={isChosen}
        icon={isChosen && check}
        onPress={() => this.setState({ kind })}
        onPressInstant
      />
    );
  }

  private pageEnd() {
    const thanks = this.state.kind === PROBLEM ? "sent_problem" : "sent_advice";
    return (
      <View style={styles.end}>
        <Text role="alert" style={[styles.thanks, { color: this.themeStyles.fontColors.light }]}>
          {this.text(thanks)}
        </Text>
        <Image
          source={pictures["scene/thanks"]}
          style={styles.scene}
          resizeMode="contain"
          accessible={false}
        />
        <AppButton text={this.t.text("back", "common").toUpperCase()} onPress={this.leave} />
      </View>
    );
  }
}

export default withCommonContext(SubmitBugReport);

const styles = StyleSheet.create({
  label: { marginTop: 20, fontFamily: "overpassbold", fontSize: 16 },
  list: { marginTop: -10 },
  kinds: { flexDirection: "row", gap: 15 },
  kind: { flex: 1, width: undefined },
  add: { marginBottom: 25 },
  check: { width: 20, height: 20 },
  end: { flex: 1, alignItems: "center", justifyContent: "space-between" },
  thanks: {
    marginTop: 30,
    fontFamily: "overpassregular",
    fontSize: 18,
    lineHeight: 26,
    textAlign: "center",
  },
  scene: { width: "100%", height: 246 },
});
