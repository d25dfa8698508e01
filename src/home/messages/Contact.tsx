import { pictures } from "@assets/pictures";
import type { ReactNode } from "react";
import { type ImageSourcePropType, Pressable, StyleSheet, View } from "react-native";
import { settings } from "@/common";
import type { TextKey } from "@/i18n";
import { api } from "@/services/api";
import { ask, type Problem } from "@/services/ask";
import { useCurrentTheme, withCommonContext } from "@/services/context";
import { openDraft } from "@/services/drafts";
import { openLink } from "@/services/links";
import { safeTrim, validateEmail } from "@/services/text";
import { AppButton } from "@/ui/app-button";
import { FormFields } from "@/ui/form-fields";
import { CachedSvgImage } from "@/ui/icon";
import { ScreenBase, type ScreenProps } from "@/ui/screen";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";
import { CityEmblem } from "../about/outline";
import { ContactConsent, ContactConsentRow } from "./consent";
import { MessagePage } from "./message-page";

const SHORTEST_MESSAGE = 10;
const UNKNOWN = "Niezalogowany";

type Progress = "open" | "sending" | "sent";

/** How to reach the city's contact centre, and a message to it. */
class Contact extends ScreenBase<object, { progress: Progress }> {
  static componentName = "Contact";
  state = { progress: "open" as Progress };

  private readonly draft = this.openDraft();
  private readonly fields = new FormFields(this.draft.values, () => this.forceUpdate());
  private readonly consent = new ContactConsent(() => this.forceUpdate());

  backPress = this.leave;

  /** Whoever opens the form may have written some of it: that is another letter. */
  private openDraft() {
    const { subject = "", text = "" } = this.parameters<"Contact">();
    const email = (this.profile || undefined)?.email ?? "";
    return openDraft(`Contact ${subject} ${text}`, { email, subject, text });
  }

  componentDidMount() {
    super.componentDidMount();
    this.consent.load(this.componentName, this.t, this.leave);
  }

  componentDidUpdate(before: ScreenProps) {
    if (before.profile === this.profile || !this.profile) return;
    this.fields.suggest("email", this.profile.email);
    this.forceUpdate();
  }

  private readonly send = async () => {
    if (!this.consent.isGiven) {
      this.setAlert({ alert: this.t.text("CONTACT_AGREEMENTS_ERROR", "alerts") });
      return;
    }
    const message = this.read();
    if (!message) return;
    this.setState({ progress: "sending" });
    const { firstname, lastname, phone = "" } = this.profile || {};
    const letter = {
      ...message,
      name: this.profile ? `${firstname} ${lastname}` : UNKNOWN,
      firm: "Not set/not supported",
      phone: this.profile ? phone : UNKNOWN,
      agreement: true,
    };
    const { problem } = await ask(this.t, api.contact.submit(letter), ["CONTACT_NETWORK_FAILED_ERROR"]);
    if (problem) this.fail(problem);
    else this.thank();
  };

  /** The message as it is sent, or nothing while something is missing. */
  private read() {
    const { email, subject, text } = this.fields.read();
    const trimmed = safeTrim(text);
    const error = (key: TextKey<"contact", "errors">) => this.t.text(`errors.${key}`, "contact");
    const hasErrors = this.fields.refuse({
      email: !validateEmail(email) && error("no_email"),
      subject: !subject && error("no_topic"),
      text: !text ? error("no_text") : trimmed.length < SHORTEST_MESSAGE && error("text_too_short"),
    });
    return hasErrors ? undefined : { email, subject, text: trimmed };
  }

  private thank() {
    this.draft.end();
    this.setState({ progress: "sent" });
    this.setAlert({
      alertTitle: this.t.text("CONTACT_SUCCESS_TITLE", "alerts"),
      alert: this.t.text("CONTACT_SUCCESS", "alerts"),
      onSettled: this.leave,
    });
  }

  private fail({ alert, errors }: Problem) {
    this.setState({ progress: "open" });
    this.fields.refuse(errors);
    this.setAlert({ alertTitle: this.t.text("CONTACT_NETWORK_FAILED_ERROR_TITLE", "alerts"), alert });
  }

  render() {
    const { navigation } = this.props;
    const { text } = this.t.in("contact");
    return (
      <MessagePage title={text("title")} navigation={navigation} onBack={this.leave}>
        <CityEmblem />
        {this.renderAddress()}
        <TextField
          {...this.fields.field("email")}
          placeholder={`${text("email")} *`}
          keyboardType="email-address"
        />
        <TextField {...this.fields.field("subject")} placeholder={`${text("topic")} *`} />
        <TextField
          {...this.fields.field("text")}
          placeholder={`${text("text")} *`}
          multiline
          multilineHeight={100}
        />
        <ContactConsentRow consent={this.consent} navigation={navigation} />
        <AppButton
          text={this.t.text("send", "common").toUpperCase()}
          onPress={this.send}
          loading={this.state.progress === "sending"}
        />
      </MessagePage>
    );
  }

  private renderAddress() {
    const { phone, email, postcode } = settings.contact;
    const colour = { color: this.themeStyles.fontColors.light };
    return (
      <View style={styles.address}>
        <Line icon={pictures["common/location"]}>
          <Text style={[styles.text, colour]}>
            <Text style={styles.name}>{this.t.text("address1", "contact")}</Text>
            {`\n${this.t.text("address2", "contact")}\n${postcode}`}
          </Text>
        </Line>
        <Line icon={pictures["common/phone"]} link={`tel:${phone.replaceAll(" ", "")}`}>
          <Text style={[styles.text, colour]}>{phone}</Text>
        </Line>
        <Line icon={pictures["common/mail"]} link={`mailto:${email}`}>
          <Text style={[styles.text, colour]}>{email}</Text>
        </Line>
      </View>
    );
  }
}

interface LineProps {
  icon: ImageSourcePropType;
  /** What a touch opens in another app. */
  link?: string;
  children: ReactNode;
}

function Line({ icon, link, children }: LineProps) {
  const { buttonColors } = useCurrentTheme().themeStyles;
  return (
    <Pressable
      style={styles.line}
      disabled={!link}
      role={link ? "link" : undefined}
      onPress={() => link && openLink(link)}
    >
      <CachedSvgImage pngSource={icon} style={styles.icon} tintColor={buttonColors.icons} />
      {children}
    </Pressable>
  );
}

export default withCommonContext(Contact);

const styles = StyleSheet.create({
  address: { marginBottom: 20 },
  line: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: 15, paddingVertical: 6 },
  icon: { width: 24, height: 24 },
  text: { flex: 1, fontFamily: "overpassregular", fontSize: 16, lineHeight: 22 },
  name: { fontFamily: "overpassbold" },
});
