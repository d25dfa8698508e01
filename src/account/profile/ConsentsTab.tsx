import { type PictureName, pictures } from "@assets/pictures";
import { ActivityIndicator, Pressable, StyleSheet, View } from "react-native";
import type { TextKey } from "@/i18n";
import { agreementsOf } from "@/services/agreements";
import { type Consent, type Consents, loadConsents } from "@/services/consents";
import { CachedSvgImage } from "@/ui/icon";
import { ScreenBase } from "@/ui/screen";
import { Text } from "@/ui/text";
import type { TabProps } from "./CardsPersonEdit";
import { GroupTitle, Page } from "./page";

type Group = keyof Consents;

const groups: readonly { group: Group; title: TextKey<"cards">; picture: PictureName }[] = [
  { group: "assistant", title: "assistant", picture: "menu/reports" },
  { group: "application", title: "title", picture: "menu/card" },
];

const words: Record<string, [text: TextKey<"cards">, colour: "green" | "yellow" | "red"]> = {
  1: ["agreement_accepted", "green"],
  0: ["agreement_waiting", "yellow"],
};

interface State {
  consents?: Consents;
  opened: readonly Group[];
}

/** What the person has agreed to. Nothing can be changed here. */
export class ConsentsTab extends ScreenBase<TabProps, State> {
  static componentName = "ConsentsTab";
  state: State = { opened: [] };

  async componentDidMount() {
    super.componentDidMount();
    const consents = await loadConsents(this.props.person.person_id);
    if (typeof consents === "object") this.setState({ consents });
    else this.setAlert({ alert: this.t.text(consents, "alerts"), onSettled: this.props.leave });
  }

  toggle = (group: Group) => {
    const { opened } = this.state;
    this.setState({
      opened: opened.includes(group) ? opened.filter((one) => one !== group) : [...opened, group],
    });
  };

  /** The text in the language of the moment: it may change while the text is read. */
  private agreement = (group: Group, index: number) => agreementsOf(group, this.lang.title)[index];

  read = (group: Group, index: number) => {
    const { navigation } = this.props;
    const { textFormatted, text, title } = this.agreement(group, index) ?? {};
    if (textFormatted)
      navigation?.navigate("FormattedAgreements", {
        agreements: this.state.consents,
        getAgreement: () => this.agreement(group, index),
      });
    else if (text)
      navigation?.navigate("TextReader", {
        getTranslatedContent: () => ({
          title: this.t.text("agreement", "cards"),
          innerTitle: title?.toUpperCase(),
          subtitle: title?.toUpperCase(),
          text: text.toUpperCase(),
        }),
      });
  };

  private renderConsent(group: Group, consent: Consent, index: number) {
    const { fontColors, buttonColors, shapes } = this.themeStyles;
    const { text } = this.t.in("cards");
    const agreement = this.agreement(group, index);
    const [word, colour] = words[consent.state] ?? ["agreement_declined", "red"];
    const hasText = Boolean(agreement?.textFormatted || agreement?.text);
    const row = (label: TextKey<"cards">, value = "") => (
      <View style={styles.row}>
        <Text style={[styles.label, { color: fontColors.gray }]}>{text(label)}</Text>
        <Text style={[styles.value, { color: fontColors.light }]}>{value.toUpperCase()}</Text>
      </View>
    );
    return (
      <View key={index} style={[styles.consent, { borderColor: shapes.lightSemitransparentBorder }]}>
        {row("agreement", agreement?.title)}
        {row("date", consent.date)}
        <Pressable
          style={styles.row}
          role={hasText ? "link" : undefined}
          disabled={!hasText}
          onPress={() => this.read(group, index)}
          hitSlop={10}
        >
          <Text style={[styles.label, { color: fontColors.gray }]}>{text("status")}</Text>
          <Text style={[styles.value, { color: fontColors[colour] }]}>{text(word)}</Text>
          {hasText && (
            <CachedSvgImage
              pngSource={pictures["common/info"]}
              style={styles.info}
              tintColor={buttonColors.icons}
            />
          )}
        </Pressable>
      </View>
    );
  }

  private renderGroups(consents: Consents) {
    const { fontColors, buttonColors, shapes } = this.themeStyles;
    return groups
      .filter(({ group }) => consents[group])
      .map(({ group, title, picture }) => {
        const isOpen = this.state.opened.includes(group);
        return (
          <View key={group} style={[styles.group, { borderColor: shapes.blueBorderColorSemitransparent }]}>
            <Pressable
              style={styles.heading}
              role="button"
              aria-expanded={isOpen}
              onPress={() => this.toggle(group)}
            >
              <CachedSvgImage
                pngSource={pictures[picture]}
                style={styles.picture}
                tintColor={buttonColors.icons}
              />
              <Text style={[styles.title, { color: fontColors.light }]}>{this.t.text(title, "cards")}</Text>
              <CachedSvgImage
                pngSource={pictures[isOpen ? "common/arrow-up" : "common/arrow-down"]}
                style={styles.info}
                tintColor={buttonColors.icons}
              />
            </Pressable>
            {isOpen && consents[group]?.map((consent, index) => this.renderConsent(group, consent, index))}
          </View>
        );
      });
  }

  render() {
    const { consents } = this.state;
    return (
      <Page hint={this.t.text("agreements_hint", "cards")}>
        <GroupTitle>{this.t.text("agreements_title", "cards")}</GroupTitle>
        {consents ? (
          this.renderGroups(consents)
        ) : (
          <ActivityIndicator size="large" color={this.themeStyles.shapes.activityColor} />
        )}
      </Page>
    );
  }
}

const styles = StyleSheet.create({
  group: { borderBottomWidth: 1 },
  heading: { flexDirection: "row", alignItems: "center", gap: 14, minHeight: 60 },
  picture: { width: 32, height: 32 },
  title: { flex: 1, fontFamily: "overpassregular", fontSize: 18 },
  consent: { gap: 10, paddingVertical: 14, borderTopWidth: 1 },
  row: { flexDirection: "row", gap: 12 },
  label: { width: 76, flexShrink: 0, fontFamily: "overpassregular", fontSize: 13, lineHeight: 20 },
  value: { flexShrink: 1, fontFamily: "overpassregular", fontSize: 15, lineHeight: 20 },
  info: { width: 20, height: 20 },
});
