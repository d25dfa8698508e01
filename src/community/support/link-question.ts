import { openLink } from "@/services/links";
import { useScreen } from "@/ui/screen/use-screen";

/** Nothing in a text of the catalogue leaves the app unasked. */
export function useLinkQuestion() {
  const { setAlert } = useScreen();
  return (question: string, alertTitle: string, address: string) =>
    setAlert({ question, alertTitle, onAlertOK: () => openLink(address) });
}
