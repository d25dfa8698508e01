import { pictures } from "@assets/pictures";
import { Image, StyleSheet } from "react-native";
import { useFlow, useTexts } from "./flow";
import { Hint, NextButton, Page, Title } from "./page";

export function DonePage() {
  const { state, action, finish } = useFlow();
  const { text } = useTexts();
  const [registered, whatNext] =
    state.typeSelected === "family"
      ? ["registered_family", "login_to_submit_card_req_family"]
      : ["registered_single", "login_to_submit_card_req"];
  return (
    <Page footer={<NextButton label="login" onPress={action(finish)} />}>
      <Title text={text("thankyou")} />
      <Hint text={`${text(registered)}\n${text(whatNext)}`} centred />
      <Image source={pictures["scene/thanks"]} style={styles.picture} resizeMode="contain" aria-hidden />
    </Page>
  );
}

const styles = StyleSheet.create({
  picture: {
    width: "100%",
    maxWidth: 420,
    height: undefined,
    aspectRatio: 4 / 3,
    alignSelf: "center",
    marginTop: 30,
  },
});
