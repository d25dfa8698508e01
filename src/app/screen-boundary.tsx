import { Component, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { addDebugTextSpaced, useCommon } from "@/common";
import { type Navigation, useLang } from "@/services/context";
import type { StartupData } from "@/services/startup-data";
import { NothingCame } from "@/ui/answer/nothing-came";
import { ScreenLayout } from "@/ui/screen";
import { TopBar } from "@/ui/screen/top-bar";

interface Props {
  navigation: Navigation;
  children: ReactNode;
}

/**
 * If a screen throws an error while rendering, only that screen fails: the user can retry or go elsewhere. New start-up
 * data retry it too.
 */
export const ScreenBoundary = (props: Props) => (
  <Boundary {...props} data={useCommon(({ startup_data }) => startup_data)} />
);

class Boundary extends Component<Props & { data: StartupData }, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidUpdate({ data }: { data: StartupData }) {
    if (this.state.hasFailed && data !== this.props.data) this.setState({ hasFailed: false });
  }

  componentDidCatch(error: unknown) {
    addDebugTextSpaced(`A screen can't be drawn: ${error}`);
  }

  render() {
    if (!this.state.hasFailed) return this.props.children;
    const retry = () => this.setState({ hasFailed: false });
    return (
      <ScreenLayout topMenu={<TopBar navigation={this.props.navigation} />}>
        <Apology onRetry={retry} />
      </ScreenLayout>
    );
  }
}

function Apology({ onRetry }: { onRetry: () => void }) {
  const { t } = useLang("common");
  return (
    <View style={styles.page}>
      <NothingCame text={t.text("screen_failed")} onRetry={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: "center" } });
