import { useScreen } from "@/ui/screen/use-screen";

/** For a form that has ended: opens the section's grid, with no page chosen. */
export function useWayToGrid() {
  const { navigation } = useScreen();
  return () => navigation?.navigate("Wastes", { page: -1, page_set_time: Date.now() });
}
