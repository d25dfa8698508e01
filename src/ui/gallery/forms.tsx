import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { AgreementRow } from "../form/agreement-row";
import { CheckboxRow } from "../form/checkbox-row";
import { RadioRow } from "../form/radio-row";
import { StepProgress } from "../form/step-progress";
import { SwitchRow } from "../form/switch-row";
import { ThemedSwitch } from "../form/themed-switch";
import { Icon } from "../icon";
import { State } from "./state";

const places = ["up", "middle", "down"] as const;

export function Forms() {
  const { t } = useLang("auth");
  const { fontColors } = useCurrentTheme().themeStyles;
  const [on, setOn] = useState<Record<string, boolean>>({ up: true, box: true });
  const [chosen, setChosen] = useState<string>("middle");
  const flip = (name: string) => () => setOn({ ...on, [name]: !on[name] });
  const labels: Record<string, string> = t("interests");
  const icon = <Icon picture="menu/events" style={styles.icon} />;
  const text = { color: fontColors.light, fontFamily: "overpassregular", fontSize: 16, lineHeight: 24 };
  const words = Object.values(labels);
  return (
    <>
      <State name="step 2 of 5">
        <StepProgress current={2} max={5} />
        <StepProgress current={3} max={6} marksDone style={{ marginTop: 10 }} />
      </State>
      <State name="options, each on or off">
        {places.map((mode, index) => (
          <SwitchRow
            key={mode}
            {...{ mode, icon }}
            text={`${words[index]}`}
            checked={Boolean(on[mode])}
            onChange={flip(mode)}
          />
        ))}
      </State>
      <State name="options, of which one is chosen">
        {places.map((mode, index) => (
          <SwitchRow
            key={mode}
            {...{ mode, icon }}
            text={`${words[index]}`}
            checked={mode === chosen}
            onChange={() => setChosen(mode)}
            showSelectedByRow
          />
        ))}
      </State>
      <State name="things to agree to">
        {places.map((mode) => (
          <AgreementRow
            key={mode}
            mode={mode}
            text={t.text(mode === "up" ? "reg.select_all_agreements" : "reg.agreement_0")}
            checked={Boolean(on[mode])}
            onChange={flip(mode)}
            eye={mode === "up" ? undefined : () => {}}
          />
        ))}
      </State>
      <State name="a choice, framed and plain">
        {places.map((mode, index) => (
          <RadioRow
            key={mode}
            mode={mode}
            text={`${words[index]}`}
            value={chosen}
            selectedValue={mode}
            onChange={() => setChosen(mode)}
          />
        ))}
        <RadioRow
          mode="none"
          text={`${words[0]}`}
          value={chosen}
          selectedValue="up"
          onChange={() => setChosen("up")}
        />
      </State>
      <State name="boxes and switches">
        <CheckboxRow
          text={t.text("APP_STARTUP_NETWORK_FAILED_ERROR", "alerts")}
          textStyle={text}
          getValue={() => Boolean(on.box)}
          onPress={flip("box")}
          infoAction={() => Common.setAlert({ alert: t.text("APP_STARTUP_NETWORK_FAILED_ERROR", "alerts") })}
        />
        <CheckboxRow text="grayed" grayed textStyle={text} getValue={() => true} onPress={() => {}} />
        <CheckboxRow
          text="radio"
          radio
          textStyle={text}
          getValue={() => Boolean(on.box)}
          onPress={flip("box")}
        />
        <View style={styles.row}>
          <ThemedSwitch label="switch" value={Boolean(on.box)} onValueChange={flip("box")} />
          <ThemedSwitch label="disabled" disabled value={Boolean(on.box)} onValueChange={() => {}} />
        </View>
      </State>
    </>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row", gap: 20 }, icon: { width: 25, height: 25 } });
