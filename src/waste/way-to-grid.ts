import { useScreen } from "@/ui/screen/use-screen";

/** For what has come to its end: all pages of the section at a glance, with none of them chosen. */
export function useWayToGrid() {
  const { navigation } = useScreen();
  return () => navigation?.navigate("Wastes", { page: -1, page_set_time: Date.now() });
}
