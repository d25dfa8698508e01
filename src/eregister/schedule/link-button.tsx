import type { PictureName } from "@assets/pictures";
import { openLink } from "@/services/links";
import { truncate } from "@/services/text";
import { AppButton } from "@/ui/button/app-button";
import { Icon } from "@/ui/icon";

interface Props {
  icon: PictureName;
  text: string;
  onPress: () => unknown;
}

/** Opens a file or a page that a teacher has added. */
export function LinkButton({ icon, text, onPress }: Props) {
  return (
    <AppButton
      mode="framed"
      text={text}
      leftIcon={<Icon picture={icon} style={{ width: 22, height: 22 }} />}
      onPress={onPress}
    />
  );
}

const LONGEST_NAME = 30;

/** Addresses are often typed without "https://". */
const whole = (address: string) =>
  /^([a-z][a-z0-9+.-]*:\/\/|mailto:|tel:)/i.test(address) ? address : `https://${address}`;

/** Opens a web page. */
export const PageButton = ({ name, address }: { name?: string; address: string }) => (
  <LinkButton
    icon="common/external"
    text={truncate(name || address, LONGEST_NAME)}
    onPress={() => openLink(whole(address.trim()))}
  />
);
