import { getInterests } from "@/common";
import { useLang } from "@/services/context";
import { SwitchRow } from "@/ui/form/switch-row";
import { Icon } from "@/ui/icon";
import { positionOf } from "@/ui/list/grouped";

interface Props {
  isChosen: (id: string) => boolean;
  onToggle: (id: string) => void;
}

/** All that a resident can choose to get news about. */
export function InterestRows({ isChosen, onToggle }: Props) {
  const { t } = useLang("auth");
  const rows = getInterests();
  return rows.map(([id, , , picture], index) => (
    <SwitchRow
      key={id}
      mode={positionOf(index, rows.length)}
      icon={<Icon picture={picture} style={{ width: 28, height: 28 }} />}
      text={t.text(`interests.${id}`)}
      checked={isChosen(id)}
      onChange={() => onToggle(id)}
    />
  ));
}
