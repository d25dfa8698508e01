import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { type Navigation, useCurrentTheme } from "@/services/context";
import { ScreenLayout } from "@/ui/screen";
import { LayoutStyles, sharedStyles } from "@/ui/styles";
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
    <LinearGradient colors={useCurrentTheme().themeStyles.bgGradientColors} style={sharedStyles.container}>
      <ScreenLayout
        topMenu={<TopBar navigation={navigation} title={title} alternativeBack={onBack} />}
        page={
          <ScrollView
            contentContainerStyle={[styles.page, LayoutStyles.get().fieldsContainer]}
            keyboardShouldPersistTaps="handled"
          >
            {children}
          </ScrollView>
        }
      />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1, paddingTop: 76, paddingBottom: 30 } });
