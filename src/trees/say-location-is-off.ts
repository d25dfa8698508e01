import { useLang } from "@/services/context";
import { useScreen } from "@/ui/screen/use-screen";

export function useSayLocationIsOff() {
  const { t } = useLang("alerts");
  const { setAlert } = useScreen();
  return () =>
    setAlert({
      alert: t.text("CARDS_MAP_SERVICE_LOCATION_ERROR"),
      alertTag: "cards-map-service-location",
      alertDoNotShowAgain: true,
    });
}
