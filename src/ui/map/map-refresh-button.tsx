import { useLang } from "@/services/context";
import { MapButton } from "./map-button";

interface Props {
  /** It is being loaded anew. */
  busy: boolean;
  onPress: () => void;
}

/** Loads anew what the map shows. */
export function MapRefreshButton(props: Props) {
  const { t } = useLang("common");
  return <MapButton picture="common/refresh" label={t.text("acc_actualize")} {...props} />;
}
