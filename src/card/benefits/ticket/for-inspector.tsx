import type { DateTime } from "luxon";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { CardClock, HolderName } from "@/card/holders";
import { Common } from "@/common";
import { useLang, useProfile } from "@/services/context";
import type { JTRTicket } from "@/services/session";
import { AppButton } from "@/ui/button/app-button";
import { QrCode } from "@/ui/qr-code";
import { Text } from "@/ui/text";
import { CardPhoto } from "../photo";
import { isValid, periodOf } from "./ticket";

interface Props {
  qr: string;
  /** The current ticket, whichever one the page shows. */
  ticket: JTRTicket;
  now: DateTime;
}

/** The code and the current ticket, for a ticket inspector. */
export function ForInspector({ qr, ticket, now }: Props) {
  const { t } = useLang("cards");
  const { profile } = useProfile();
  const { card_info: card } = profile || {};
  const [isPhotoShown, setPhotoShown] = useState(false);
  const size = Common.scaleHeight > 600 ? 290 : 260;
  return (
    <View style={styles.panel}>
      <CardClock />
      {isPhotoShown ? <CardPhoto card={card} size={size} /> : <QrCode svg={qr} size={size} />}
      <Text kind="small" colour={isValid(ticket, now) ? "gray" : "red"}>
        {isPhotoShown ? " " : periodOf(ticket, "dd.MM.yyyy, HH:mm:ss")}
      </Text>
      {card?.card_owner_name && <HolderName>{card.card_owner_name}</HolderName>}
      {card?.card_photo && (
        <AppButton
          text={t.text(isPhotoShown ? "return_to_qr" : "show_picture")}
          onPressInstant
          onPress={() => setPhotoShown(!isPhotoShown)}
          style={styles.button}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: "center", gap: 20, paddingTop: 8, paddingBottom: 100 },
  button: { width: "50%", marginVertical: 0 },
});
