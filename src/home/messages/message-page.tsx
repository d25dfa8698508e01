import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import type { Navigation } from "@/services/context";
import { FormScroll } from "@/ui/form-scroll";
import { ScreenLayout } from "@/ui/screen";
import { LayoutStyles } from "@/ui/styles";
import { TopBar } from "@/ui/top-bar";

interface Props {
  title: string;
  navigation?: Navigation;
  onBack: () => void;
  children: ReactNode;
}

/** A form, or what follows it, under a header. */
export function MessagePage({ title, navigation, onBack, children }: Props) {
  return (
    <ScreenLayout
      topMenu={<TopBar navigation={navigation} title={title} alternativeBack={onBack} />}
      page={<FormScroll pageStyle={[styles.page, LayoutStyles.get().fieldsContainer]}>{children}</FormScroll>}
    />
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1, paddingTop: 20, paddingBottom: 30 } });
