import { StyleSheet, View } from "react-native";
import { settings } from "@/common";
import type { TextKey } from "@/i18n";
import { api } from "@/services/api";
import { ask, type Problem } from "@/services/ask";
import { withCommonContext } from "@/services/context";
import { openDraft } from "@/services/drafts";
import { safeTrim, validateEmail } from "@/services/text";
import { ContactLine } from "@/ui/contact-line";
import { FormFields } from "@/ui/form-fields";
import { ScreenBase, type ScreenProps } from "@/ui/screen";
import { SendWithConsent } from "@/ui/send-with-consent";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";
import { CityEmblem } from "../about/outline";
import { MessagePage } from "./message-page";

const SHORTEST_MESSAGE = 10;
const UNKNOWN = "Niezalogowany";

interface State {
  isSending: boolean;
  isTicked: boolean;
}

/** How to reach the city's contact centre, and a message to it. */
class Contact extends ScreenBase<object, State> {
  static componentName = "Contact";
  state = { isSending: false, isTicked: false };

  private readonly draft = this.openDraft();
  private readonly fields = new FormFields(this.draft.values, () => this.forceUpdate());

  backPress = this.leave;

  /** Whoever opens the form may have written some of it: that is another letter. */
  private openDraft() {
    const { subject = "", text = "" } = this.parameters<"Contact">();
    const email = (this.profile || undefined)?.email ?? "";
    return openDraft(`Contact ${subject} ${text}`, { email, subject, text });
  }

  componentDidUpdate(before: ScreenProps) {
    if (before.profile === this.profile || !this.profile) return;
    this.fields.suggest("email", this.profile.email);
    this.forceUpdate();
  }

  private readonly send = async (isAgreed: boolean) => {
    if (!isAgreed) {
      this.setAlert({ alert: this.t.text("CONTACT_AGREEMENTS_ERROR", "alerts") });
      return;
    }
    const message = this.read();
    if (!message) return;
    this.setState({ isSending: true });
    const { firstname, lastname, phone = "" } = this.profile || {};
    const letter = {
      ...message,
      name: this.profile ? `${firstname} ${lastname}` : UNKNOWN,
      firm: "Not set/not supported",
      phone: this.profile ? phone : UNKNOWN,
      agreement: true,
    };
    const { problem } = await ask(this.t, api.contact.submit(letter), ["CONTACT_NETWORK_FAILED_ERROR"]);
    this.setState({ isSending: false });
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
    this.setAlert({
      alertTitle: this.t.text("CONTACT_SUCCESS_TITLE", "alerts"),
      alert: this.t.text("CONTACT_SUCCESS", "alerts"),
      onSettled: this.leave,
    });
  }

  private fail({ alert, errors }: Problem) {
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
        <SendWithConsent
          position={2}
          ticked={this.state.isTicked}
          onTick={(isTicked) => this.setState({ isTicked })}
          label={this.t.text("send", "common")}
          isSending={this.state.isSending}
          onSend={this.send}
        />
      </MessagePage>
    );
  }

  private renderAddress() {
    const { phone, email, postcode } = settings.contact;
    return (
      <View style={styles.address}>
        <ContactLine icon="common/location">
          <Text style={styles.name}>{this.t.text("address1", "contact")}</Text>
          {`\n${this.t.text("address2", "contact")}\n${postcode}`}
        </ContactLine>
        <ContactLine icon="common/phone" link={`tel:${phone.replaceAll(" ", "")}`}>
          {phone}
        </ContactLine>
        <ContactLine icon="common/mail" link={`mailto:${email}`}>
          {email}
        </ContactLine>
      </View>
    );
  }
}

export default withCommonContext(Contact);

const styles = StyleSheet.create({
  address: { marginBottom: 20 },
  name: { fontFamily: "overpassbold" },
});
