import { Pressable, StyleSheet, TextInput, View } from "react-native";
import { Common } from "@/common";
import { biometrics } from "@/platform/biometrics";
import { withCommonContext } from "@/services/context";
import { ScreenBase } from "@/ui/screen";
import { Text } from "@/ui/text";

interface PinProps {
  lock: true;
  unlock: () => void;
  onToBio: () => void;
  onLogin: () => void;
}

class PinLockScreen extends ScreenBase<PinProps, { typed: string }> {
  static componentName = "PinLock";
  state = { typed: "" };

  onChange = (typed: string) => {
    this.setState({ typed });
    if (typed === Common.pin) this.props.unlock();
  };

  render() {
    const { fontColors } = this.themeStyles;
    return (
      <View style={styles.page}>
        <TextInput
          aria-label="PIN"
          value={this.state.typed}
          onChangeText={this.onChange}
          secureTextEntry
          style={[styles.input, { color: fontColors.light, borderColor: fontColors.light }]}
        />
      </View>
    );
  }
}

interface BioProps {
  lock: true;
  unlock: () => void;
  onToPin: () => void;
  onFail: () => void;
  onLogin: () => void;
}

class BioLockScreen extends ScreenBase<BioProps> {
  static componentName = "BiometricsLock";

  componentDidMount() {
    super.componentDidMount();
    this.ask();
  }

  ask = async () => {
    if (await biometrics.ask("")) this.props.unlock();
    else this.props.onFail();
  };

  render() {
    return (
      <View style={styles.page}>
        <Pressable role="button" onPress={this.props.onToPin} hitSlop={10}>
          <Text style={{ color: this.themeStyles.fontColors.light }}>PIN</Text>
        </Pressable>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center" },
  input: { width: 200, height: 48, paddingHorizontal: 12, borderWidth: 1, borderRadius: 12, fontSize: 24 },
});

export const PinLock = withCommonContext(PinLockScreen);
export const BiometricsLock = withCommonContext(BioLockScreen);
