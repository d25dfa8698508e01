/*
 * Draws the section for the PIN and the biometric lock. The button and the switch only open other
 * screens, so the switch moves when `Common.bio` has changed and this section is drawn again. The
 * mode is the one choice made here, and is reported as a number.
 */
import { Common } from "@/common";
import { useBiometrics, useLang, useNavigation } from "@/services/context";
import { AppButton } from "@/ui/button/app-button";
import { Dropdown } from "@/ui/dropdown";
import { useIsInFront } from "@/ui/screen/use-screen";
import { Section, SwitchLine } from "./parts";

interface Props {
  bioMode: number;
  onBioMode: (mode: number) => void;
}

export function Security({ bioMode, onBioMode }: Props) {
  const { t } = useLang("settings");
  const { hasBiometrics } = useBiometrics();
  const navigation = useNavigation();
  // Draws it anew after the screens that change the lock have closed.
  useIsInFront();
  // A mode is the position in this list, so the translated texts must keep the order of the modes.
  // They must also differ, since `indexOf` returns the first match.
  const modes: readonly string[] = t("biometrics_modes");
  return (
    <Section title={t.text("security")}>
      <AppButton mode="blue.little" text={t.text("change_pin")} onPress={() => navigation?.navigate("Pin")} />
      {hasBiometrics && (
        <SwitchLine
          label={t.text("bio")}
          value={Boolean(Common.bio)}
          onChange={() => navigation?.navigate("BiometricsSetup")}
        />
      )}
      {hasBiometrics && Common.bio && (
        <Dropdown
          entries={modes}
          textOf={String}
          chosen={modes[bioMode]}
          itemCount={3}
          label={t.text("bio")}
          onChoose={(mode) => onBioMode(modes.indexOf(mode))}
        />
      )}
    </Section>
  );
}
