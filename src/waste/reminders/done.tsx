import { useEffect, useEffectEvent } from "react";
import { StyleSheet, View } from "react-native";
import { AppButton } from "@/ui/app-button";
import { FormScroll } from "@/ui/form-scroll";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { useWayToGrid } from "../way-to-grid";

interface Props {
  text: string;
  back: string;
  /** The person has seen it. */
  onLeave: () => void;
}

/** What has come of a form, in its place, with the way back to the other pages. */
export function Done({ text, back, onLeave }: Props) {
  const goToGrid = useWayToGrid();
  const leave = useEffectEvent(onLeave);
  useEffect(() => () => leave(), []);
  return (
    <FormScroll pageStyle={[styles.page, LayoutStyles.get().fieldsContainer]}>
      <Text kind="entry" role="status">
        {text}
      </Text>
      <View style={styles.space} />
      <AppButton text={back.toUpperCase()} onPress={goToGrid} />
    </FormScroll>
  );
}

const styles = StyleSheet.create({ page: { paddingTop: 30, paddingBottom: 20 }, space: { flexGrow: 1 } });
