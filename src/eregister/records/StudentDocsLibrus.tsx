import { pictures as fileTypes } from "@assets/pictures/file-types";
import { DateTime } from "luxon";
import { Image, StyleSheet, View } from "react-native";
import { settings } from "@/common";
import { truncate } from "@/services/text";
import { Icon } from "@/ui/icon";
import { screen } from "@/ui/screen";
import { Text } from "@/ui/text";
import { files, Rows, type SchoolFile, StudentMenu, useRegister } from "../pupil";

/** The school's documents. For developers: no button leads here, and it is in Polish only. */
export default screen("StudentDocsLibrus", () => (
  <StudentMenu title="Pliki">
    <View style={styles.page}>
      <Files />
    </View>
  </StudentMenu>
));

const Files = () => (
  <Rows answer={useRegister(files)} empty="Brak plików do pobrania">
    {(file) => <FileRow key={`${file.displayName} ${file.addedOnDate}`} file={file} />}
  </Rows>
);

function FileRow({ file: { displayName, addedOnDate = "", iconUrl } }: { file: SchoolFile }) {
  const updated = DateTime.fromSQL(addedOnDate);
  return (
    <View style={styles.row}>
      <FileIcon address={iconUrl} />
      <View style={styles.texts}>
        <Text kind="body">{truncate(displayName, 35)}</Text>
        {updated.isValid && (
          <Text kind="small">{`(aktualizacja: ${updated.toFormat("dd.MM.yyyy HH:mm")})`}</Text>
        )}
      </View>
    </View>
  );
}

/** The register's icons are named after the type of file. The app has its own for most types. */
function FileIcon({ address }: { address: SchoolFile["iconUrl"] }) {
  if (!address) return <View style={styles.icon} />;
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
