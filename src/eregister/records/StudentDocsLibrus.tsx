import { pictures as fileTypes } from "@assets/pictures/file-types";
import { DateTime } from "luxon";
import { Image, StyleSheet, View } from "react-native";
import { settings } from "@/common";
import { withCommonContext } from "@/services/context";
import { truncate } from "@/services/text";
import { Icon } from "@/ui/icon";
import { ScreenBase } from "@/ui/screen";
import { Text } from "@/ui/text";
import { EmptyList, MissingList, type SchoolFile, StudentMenu, usePupil } from "../pupil";

/** The documents that the school has put up. For developers: it is reached by its name only, and is in Polish. */
class StudentDocsLibrus extends ScreenBase {
  static componentName = "StudentDocsLibrus";
  backPress = this.leave;

  render() {
    return (
      <StudentMenu title="Pliki">
        <View style={styles.page}>
          <Files />
        </View>
      </StudentMenu>
    );
  }
}

function Files() {
  const { pliki } = usePupil().dataset;
  if (!pliki) return <MissingList alert="EDUCATION_STUDENT_DOCS_NETWORK_UKNOWN_ERROR" />;
  if (pliki.length === 0) return <EmptyList text="Brak plików do pobrania" />;
  return pliki.map((file) => <FileRow key={`${file.displayName} ${file.addedOnDate}`} file={file} />);
}

function FileRow({ file: { displayName, addedOnDate, iconUrl } }: { file: SchoolFile }) {
  const updated = DateTime.fromSQL(addedOnDate).toFormat("dd.MM.yyyy HH:mm");
  return (
    <View style={styles.row}>
      <FileIcon address={iconUrl} />
      <View style={styles.texts}>
        <Text kind="body">{truncate(displayName, 35)}</Text>
        <Text kind="small">{`(aktualizacja: ${updated})`}</Text>
      </View>
    </View>
  );
}

/** The register has a picture for each type of file, which is named after the type; the app has most of them too. */
function FileIcon({ address }: { address: string }) {
  const known = Object.entries(fileTypes).find(
    ([name]) => address.indexOf(`${name.replace("file/", "")}.png`) > 0,
  );
  if (known) return <Icon picture={known[1]} style={styles.icon} />;
  const uri = `${settings.registerWeb}/${address.replace(/^\/+/, "")}`;
  return <Image source={{ uri }} style={styles.icon} accessible={false} />;
}

const styles = StyleSheet.create({
  page: { paddingTop: 16, paddingHorizontal: 30 },
  row: { minHeight: 60, flexDirection: "row", alignItems: "center", gap: 15 },
  icon: { width: 37, height: 37, opacity: 0.25 },
  texts: { flex: 1 },
});

export default withCommonContext(StudentDocsLibrus);
