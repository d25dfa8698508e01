import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { AppButton } from "@/ui/button/app-button";
import { FormScroll } from "@/ui/form/form-scroll";
import { useBack } from "@/ui/screen/use-screen";
import { LayoutStyles } from "@/ui/styles";
import { useWayToGrid } from "./way-to-grid";

interface Props {
  children: ReactNode;
  back: string;
}

/** Takes the place of a form that was sent: its result, and a button that leads back to the section's grid. */
export function Done({ children, back }: Props) {
  const goToGrid = useWayToGrid();
  useBack(goToGrid);
  return (
    <FormScroll pageStyle={[styles.page, LayoutStyles.get().fieldsContainer]}>
      <View role="status" aria-live="polite" style={styles.content}>
        {children}
      </View>
      <AppButton text={back.toUpperCase()} onPress={goToGrid} />
    </FormScroll>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 30, paddingBottom: 20 },
  content: { flexGrow: 1, gap: 12 },
});
