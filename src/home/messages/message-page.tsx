import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { FormScroll } from "@/ui/form/form-scroll";
import { ScreenLayout } from "@/ui/screen";
import { LayoutStyles } from "@/ui/styles";

/** A page with a header for a form, or for the thanks after it. */
export const MessagePage = ({ title, children }: { title: string; children: ReactNode }) => (
  <ScreenLayout title={title}>
    <FormScroll pageStyle={[styles.page, LayoutStyles.get().fieldsContainer]}>{children}</FormScroll>
  </ScreenLayout>
);

const styles = StyleSheet.create({ page: { flexGrow: 1, paddingTop: 20, paddingBottom: 30 } });
