import { Component, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { type Navigation, useCurrentTheme, useLang } from "@/services/context";
import { AppButton } from "@/ui/app-button";
import { ScreenLayout } from "@/ui/screen";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { TopBar } from "@/ui/top-bar";

interface Props {
  navigation: Navigation;
  children: ReactNode;
}

/** A screen that can't be drawn takes only itself down: the person can try it again or go elsewhere. */
export class ScreenBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    Common.addDebugTextSpaced(`A screen can't be drawn: ${error}`);
  }

  render() {
    if (!this.state.hasFailed) return this.props.children;
    const retry = () => this.setState({ hasFailed: false });
    return (
      <ScreenLayout
        topMenu={<TopBar navigation={this.props.navigation} />}
        page={<Apology onRetry={retry} />}
      />
    );
  }
}

function Apology({ onRetry }: { onRetry: () => void }) {
  const { fontColors } = useCurrentTheme().themeStyles;
  const { t } = useLang("common");
  return (
    <View style={[styles.page, LayoutStyles.get().fieldsContainer]}>
      <Text role="alert" style={[styles.text, { color: fontColors.light }]}>
        {t.text("screen_failed")}
      </Text>
      <AppButton text={t.text("try_again")} onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: "center", gap: 20 },
  text: { fontSize: 20, lineHeight: 28, textAlign: "center" },
});
