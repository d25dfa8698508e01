import { getInterests } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import { CachedSvgImage } from "@/ui/icon";
import { SwitchRow } from "@/ui/switch-row";

interface Props {
  isChosen: (id: string) => boolean;
  onToggle: (id: string) => void;
}

/** All that a resident may want to hear of. */
export function InterestRows({ isChosen, onToggle }: Props) {
  const { t } = useLang("auth");
  const { buttonColors } = useCurrentTheme().themeStyles;
  const rows = getInterests();
  return rows.map(([id, , , picture], index) => (
    <SwitchRow
      key={id}
      mode={index === 0 ? "up" : index === rows.length - 1 ? "down" : "middle"}
      icon={
        <CachedSvgImage
          pngSource={picture}
          style={{ width: 28, height: 28 }}
          tintColor={buttonColors.icons}
        />
      }
      text={t.text(`interests.${id}`)}
      checked={isChosen(id)}
      onChange={() => onToggle(id)}
    />
  ));
}
