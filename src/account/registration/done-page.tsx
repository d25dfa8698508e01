import { pictures } from "@assets/pictures";
import { Image } from "react-native";
import { LayoutStyles } from "@/ui/styles";
import { useFlow, useTexts } from "./flow";
import { Hint, NextButton, Page, Title } from "./page";

export function DonePage() {
  const { state, finish } = useFlow();
  const { text } = useTexts();
  const { width } = LayoutStyles.get().fieldsContainer;
  const [registered, whatNext] =
    state.typeSelected === "family"
      ? (["registered_family", "login_to_submit_card_req_family"] as const)
      : (["registered_single", "login_to_submit_card_req"] as const);
  return (
    <Page footer={<NextButton label="login" onPress={finish} />}>
      <Title text={text("thankyou")} />
      <Hint text={`${text(registered)}\n${text(whatNext)}`} centred />
      <Image source={pictures["scene/thanks"]} style={{ width, height: 0.73 * width }} aria-hidden />
    </Page>
  );
}
