import { pictures } from "@assets/pictures";
import { ScrollView, StyleSheet } from "react-native";
import { Common } from "@/common";
import { type AgreementEntry, type AgreementFolder, agreementAt, agreementsOf } from "@/services/agreements";
import { withCommonContext } from "@/services/context";
import { isYes } from "@/services/values";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { Beginning } from "@/ui/screen/beginning";
import { LayoutStyles } from "@/ui/styles";
import { TopBar } from "@/ui/top-bar";
import { applyAgreementsPaths, isFolder, type ListedAgreement } from "./agreement-folders";
import { IconRow } from "./icon-row";

interface State {
  /** The folder that is open; none while the top level shows. */
  folder?: AgreementFolder;
}

const folderRows = {
  application: ["menu/card", "card"],
  assistant: ["menu/reports", "assistant"],
  plant_tree: ["menu/trees", "trees"],
} as const;

/** The regulations and consents, for reading. */
class Agreements extends ScreenBase<object, State> {
  static componentName = "Agreements";
  state: State = {};

  backPress = () => {
    if (this.state.folder) this.setState({ folder: undefined });
    else this.leave();
  };

  /** The page that shows the entry fetches it again when the language changes. */
  private open(folder: AgreementFolder, position: number) {
    const { navigation } = this.props;
    const entryIn = (language: string) => agreementsOf(folder, language)[position];
    if (entryIn(this.lang.title)?.textFormatted) {
      navigation?.navigate("FormattedAgreements", agreementAt(folder, position));
      return;
    }
    const title = this.t.text("regulations.title", "about");
    const getTranslatedContent = (language: string) => {
      const entry = entryIn(language);
      return { subtitle: entry?.title?.toUpperCase(), text: entry?.text };
    };
    navigation?.navigate("TextReader", { title, innerTitle: title, getTranslatedContent });
  }

  render() {
    const title = this.t.text("regulations.title", "about");
    const root = applyAgreementsPaths((folder) => agreementsOf(folder, this.lang.title));
    const opened = root.filter(isFolder).find(({ folder }) => folder === this.state.folder);
    return (
      <ScreenLayout
        topMenu={<TopBar navigation={this.props.navigation} title={title} />}
        page={
          <>
            <Beginning of={this.state.folder} />
            <ScrollView
              key={this.state.folder}
              contentContainerStyle={[styles.page, LayoutStyles.get().fieldsContainer]}
            >
              {opened
                ? opened.contents.map((entry) => entry && hasText(entry) && this.renderEntry(entry))
                : root.map((item) =>
                    isFolder(item) ? this.renderFolder(item.folder) : this.renderEntry(item),
                  )}
            </ScrollView>
          </>
        }
      />
    );
  }

  private renderFolder(folder: AgreementFolder) {
    const [icon, key] = folderRows[folder];
    const isTrees = folder === "plant_tree";
    if (isTrees && !this.mayPlantTrees) return null;
    return (
      <IconRow
        key={folder}
        icon={pictures[icon]}
        text={this.t.text(`regulations.${key}`, "about")}
        onPress={() => (isTrees ? this.open(folder, 0) : this.setState({ folder }))}
      />
    );
  }

  /** Pupils do, and there is a single regulation for it. */
  private get mayPlantTrees() {
    const isPupil = Common.key && this.profile && isYes(this.profile.is_student_librus);
    return isPupil && agreementsOf("plant_tree", this.lang.title)[0];
  }

  private renderEntry(entry: ListedAgreement) {
    return (
      <IconRow
        key={`${entry.originalFolder}.${entry.originalIndex}`}
        icon={pictures["about/rules"]}
        text={(entry.title ?? "").toUpperCase()}
        onPress={() => this.open(entry.originalFolder, entry.originalIndex)}
      />
    );
  }
}

const hasText = ({ text, textFormatted }: AgreementEntry) => Boolean(text || textFormatted);

export default withCommonContext(Agreements);

const styles = StyleSheet.create({ page: { paddingTop: 10, paddingBottom: 30 } });
