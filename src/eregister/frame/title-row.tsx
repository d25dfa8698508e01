import { StyleSheet } from "react-native";
import { useLang } from "@/services/context";
import { Pressable } from "@/ui/button/pressable";
import { useScreen } from "@/ui/screen/use-screen";
import { SectionTitle } from "@/ui/section";
import { Text } from "@/ui/text";
import { fullName } from "../data/records";
import { usePupil } from "../data/use-register";
import { PupilPhoto } from "../parts/photo";

interface Props {
  label: string;
  isGridOpen: boolean;
  onToggle: () => void;
}

/** The names of the section and of the pupil, each with a button to choose another. */
export function TitleRow({ label, isGridOpen, onToggle }: Props) {
  const { t } = useLang("edziennik");
  const { navigation } = useScreen();
  const { profile } = usePupil();
  return (
    <SectionTitle label={label} isGridOpen={isGridOpen} onToggle={onToggle}>
      <Pressable
        role="link"
        aria-label={`${fullName(profile)}, ${t.text("list_family")}`}
        onPress={() => navigation?.navigate("StudentLibrusListFamily")}
        style={styles.pupil}
      >
        <Text kind="small" style={styles.name} numberOfLines={1}>
          {profile.FirstName}
        </Text>
        <PupilPhoto photo={profile.photo} size={30} />
      </Pressable>
    </SectionTitle>
  );
}

const styles = StyleSheet.create({
  pupil: { minWidth: 44, flexDirection: "row", alignItems: "center", gap: 10 },
  name: { maxWidth: 120 },
});
