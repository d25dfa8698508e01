import { pictures } from "@assets/pictures";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { useCommon } from "@/common";
import { type AgreementEntry, type AgreementFolder, agreementAt, agreementsOf } from "@/services/agreements";
import { useLang, useNavigation, useProfile } from "@/services/context";
import { MissingText } from "@/ui/answer/missing-text";
import { Pages, useOpened } from "@/ui/pages";
import { ScreenLayout, screen } from "@/ui/screen";
import { LayoutStyles } from "@/ui/styles";
import { applyAgreementsPaths, isFolder, type ListedAgreement } from "./agreement-folders";
import { IconRow } from "./icon-row";

const folderRows = {
  application: ["menu/card", "card"],
  assistant: ["menu/reports", "assistant"],
  plant_tree: ["menu/trees", "trees"],
} as const;

/** The regulations and consents, for reading. */
export default screen("Agreements", () => (
  <ScreenLayout title={useLang("about").t.text("regulations.title")}>
    {useCommon(({ startup_data }) => startup_data.agreements) ? (
      <Pages>
        <TopLevel />
      </Pages>
    ) : (
      <MissingText of="agreements" />
    )}
  </ScreenLayout>
));

/** The folders, and the entries on the same level. */
function useTopLevel() {
  const { lang } = useLang();
  return applyAgreementsPaths((folder) => agreementsOf(folder, lang.title));
}

const TopLevel = () => (
  <List>
    {useTopLevel().map((item) =>
      isFolder(item) ? (
        <FolderRow key={item.folder} folder={item.folder} />
      ) : (
        <EntryRow key={keyOf(item)} entry={item} />
      ),
    )}
  </List>
);

function FolderPage({ folder }: { folder: AgreementFolder }) {
  const opened = useTopLevel()
    .filter(isFolder)
    .find((item) => item.folder === folder);
  return (
    <List>
      {opened?.contents.map(
        (entry) => entry && hasText(entry) && <EntryRow key={keyOf(entry)} entry={entry} />,
      )}
    </List>
  );
}

const List = ({ children }: { children: ReactNode }) => (
  <ScrollView contentContainerStyle={[styles.page, LayoutStyles.get().fieldsContainer]}>
    {children}
  </ScrollView>
);

function FolderRow({ folder }: { folder: AgreementFolder }) {
  const { t, lang } = useLang("about");
  const { profile } = useProfile();
  const { open } = useOpened();
  const read = useReader();
  const [icon, key] = folderRows[folder];
  // Trees are planted by pupils, and there is only one regulation about it.
  const isTrees = folder === "plant_tree";
  const { is_student_librus: isPupil = false } = profile || {};
  if (isTrees && !(isPupil && agreementsOf(folder, lang.title)[0])) return null;
  return (
    <IconRow
      icon={pictures[icon]}
      text={t.text(`regulations.${key}`)}
      onPress={() => (isTrees ? read(folder, 0) : open(<FolderPage folder={folder} />))}
    />
  );
}

function EntryRow({ entry: { title = "", originalFolder, originalIndex } }: { entry: ListedAgreement }) {
  const read = useReader();
  return (
    <IconRow
      icon={pictures["about/rules"]}
      text={title.toUpperCase()}
      onPress={() => read(originalFolder, originalIndex)}
    />
  );
}

/** Opens an entry. The screen that shows it asks for it anew when the language changes. */
function useReader() {
  const { t, lang } = useLang("about");
  const navigation = useNavigation();
  return (folder: AgreementFolder, position: number) => {
    const entryIn = (language: string) => agreementsOf(folder, language)[position];
    if (entryIn(lang.title)?.textFormatted)
      return navigation?.navigate("FormattedAgreements", agreementAt(folder, position));
    const title = t.text("regulations.title");
    const getTranslatedContent = (language: string) => {
      const entry = entryIn(language);
      return { subtitle: entry?.title?.toUpperCase(), text: entry?.text };
    };
    navigation?.navigate("TextReader", { title, innerTitle: title, getTranslatedContent });
  };
}

const keyOf = ({ originalFolder, originalIndex }: ListedAgreement) => `${originalFolder}.${originalIndex}`;
const hasText = ({ text, textFormatted }: AgreementEntry) => Boolean(text || textFormatted);

const styles = StyleSheet.create({ page: { paddingTop: 10, paddingBottom: 30 } });
