import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { AppButton } from "@/ui/button/app-button";
import { FormScroll } from "@/ui/form/form-scroll";
import { LayoutStyles } from "@/ui/styles";
import { useWayToGrid } from "./way-to-grid";

interface Props {
  children: ReactNode;
  back: string;
}

/** What has come of a form, in its place, with the way back to the other pages. */
export function Done({ children, back }: Props) {
  const goToGrid = useWayToGrid();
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
