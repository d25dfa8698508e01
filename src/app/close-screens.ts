import { isLoginPlace } from "@/account";
import { Common } from "@/common";
import type { Navigation } from "@/services/context";

/**
 * The end of a session takes its screens with it: the person finds herself on the dashboard. Only a screen that shows the
 * login form to guests stays above that, made anew; which of its tabs was open is all that it still knows.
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
