import { Keyboard, StyleSheet, View } from "react-native";
import { LayoutStyles } from "../styles";
import { NextButton } from "./step-page";
import type { usePlace } from "./use-place";

interface Props extends Pick<ReturnType<typeof usePlace>, "waitForPlace"> {
  onNext: () => unknown;
  isBusy?: boolean;
}

/** Leads on from a map on which a place is picked. A tap also counts while an address is being looked up. */
export const PlaceNext = ({ waitForPlace, onNext, isBusy }: Props) => (
  <View
    style={[styles.foot, LayoutStyles.get().fieldsContainer]}
    onStartShouldSetResponderCapture={leaveField}
  >
    <NextButton onNext={async () => (await waitForPlace()) && onNext()} isBusy={isBusy} />
  </View>
);

/** An address is looked up when its field is left, and Android doesn't leave a field for a button. */
function leaveField() {
  Keyboard.dismiss();
  return false;
}

const styles = StyleSheet.create({ foot: { position: "absolute", bottom: 8 } });
