/*
 * Asks the store whether a newer version is out, showing a spinner meanwhile, and then either the
 * offer or a way to try again. A single state tells the three apart: undefined while waiting,
 * false after a failure, and otherwise the store's answer.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { type StoreCheck, store } from "@/platform/store";
import { useLang } from "@/services/context";
import { Spinner } from "@/ui/answer/busy";
import { NothingCame } from "@/ui/answer/nothing-came";
import { ScreenLayout, screen } from "@/ui/screen";
import { useScreen } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";
import { UpdateOffer } from "./UpdateOffer";

/** Asks the store each time that the screen is opened. */
export default screen("UpdateCheck", () => (
  <ScreenLayout title={useLang("about").t.text("update.title")}>
    <StoreAnswer />
  </ScreenLayout>
));

function StoreAnswer() {
  const { t } = useLang("alerts");
  const { leave } = useScreen();
  /** False if the store can't be asked. */
  const [check, setCheck] = useState<StoreCheck | false>();
  // Clearing the old result brings the spinner back on a retry. The body needs its braces: this
  // also runs as an effect, and React would take a returned promise for a clean-up.
  const askStore = () => {
    setCheck(undefined);
    store.check().then(setCheck, () => setCheck(false));
  };
  useEffect(askStore, []);
  if (check) return <UpdateOffer url={check.url} isUpdateAvailable={check.updateNeeded} onBack={leave} />;
  return (
    <View style={[sharedStyles.container, sharedStyles.center]}>
      {check === undefined ? (
        <Spinner />
      ) : (
        <NothingCame text={t.text("NETWORK_RETRY_TITLE")} onRetry={askStore} />
      )}
    </View>
  );
}
