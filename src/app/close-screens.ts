import { isLoginPlace } from "@/account";
import { Common } from "@/common";
import type { Navigation } from "@/services/context";

/**
 * When a session ends, all screens close except the dashboard. A screen that shows the login form to guests stays too:
 * it is made anew, and keeps only its tab.
 */
export function closeScreens() {
  const { navigation } = Common;
  if (!navigation) return;
  const { routes, index } = navigation.getState();
  const front = routes[index];
  const remaining: { key?: string; name: string; params?: object }[] = [
    ...routes.slice(0, 1),
    routes.find(({ name }) => name === "Main") ?? { name: "Main" },
  ];
  if (front && isLoginPlace(front.key)) {
    const { mode } = (front.params ?? {}) as { mode?: string };
    remaining.push({ name: front.name, params: mode ? { mode } : undefined });
  }
  navigation.reset({ index: remaining.length - 1, routes: remaining } as ReturnType<Navigation["getState"]>);
}
