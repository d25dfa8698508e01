import { StyleSheet } from "react-native";
import { useLang } from "@/services/context";
import { Pressable } from "@/ui/pressable";
import { useScreen } from "@/ui/screen/use-screen";
import { SectionTitle } from "@/ui/section";
import { Text } from "@/ui/text";
import { PupilPhoto } from "../photo";
import { usePupil } from "../pupil";

interface Props {
  label: string;
  isGridOpen: boolean;
  onToggle: () => void;
}

/** Which section this is, and whose: the way to the others, and to another pupil. */
export function TitleRow({ label, isGridOpen, onToggle }: Props) {
  const { t } = useLang("edziennik");
  const { navigation } = useScreen();
  const { photo, FirstName, LastName } = usePupil().dataset.common.profile;
  return (
    <SectionTitle label={label} isGridOpen={isGridOpen} onToggle={onToggle}>
      <Pressable
        role="link"
        aria-label={`${FirstName} ${LastName}, ${t.text("list_family")}`}
        onPress={() => navigation?.navigate("StudentLibrusListFamily")}
        style={styles.pupil}
      >
        <Text kind="small" style={styles.name} numberOfLines={1}>
          {FirstName}
        </Text>
        <PupilPhoto photo={photo} size={30} />
      </Pressable>
    </SectionTitle>
  );
}

const styles = StyleSheet.create({
  pupil: { minWidth: 44, flexDirection: "row", alignItems: "center", gap: 10 },
  name: { maxWidth: 120 },
});
