import { StyleSheet, View } from "react-native";
import { Common, settings } from "@/common";
import { useLang } from "@/services/context";
import { usePictureSource } from "@/services/display";
import { openLink } from "@/services/links";
import { RoundButton } from "@/ui/button/round-button";
import { PicturePager } from "@/ui/picture/picture-pager";
import { onBlurredGround } from "@/ui/picture/remote-image";
import { useScreen } from "@/ui/screen/use-screen";

interface Props {
  images: readonly string[];
  /** The number for questions about this page. */
  phone: string;
}

/** The pictures at the top of a page without a header, with the back button and buttons to contact the shelter. */
export function ShelterHeader({ images, phone }: Props) {
  const { t } = useLang("animals");
  const { leave } = useScreen();
  const sourceOf = usePictureSource();
  return (
    <View>
      <PicturePager
        sources={images.length > 0 ? images.map((image) => onBlurredGround(sourceOf(image))) : [{}]}
        width={Common.scaleWidth}
        height={240 * Common.scale}
      />
      <View style={styles.buttons}>
        <RoundButton icon="common/close" label={t.text("back", "common")} onPress={leave} />
        <RoundButton
          icon="common/mail"
          label={t.text("acc_send_email")}
          onPress={() => openLink(`mailto:${settings.shelter.email}`)}
        />
        <RoundButton
          icon="common/phone"
          label={t.text("acc_call")}
          onPress={() => openLink(`tel:${phone}`)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ buttons: { position: "absolute", top: 12, right: 15, gap: 12 } });
