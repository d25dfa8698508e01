import { openApp } from "@/platform/apps";
import { openLink } from "@/services/links";
import type { Provider } from "./vehicles";

/** The app that a page of an app store is about. */
const packageIn = (link = "") => (/.\?id=([^&]+)/.exec(link) ?? /.&id=([^&]+)/.exec(link))?.[1];

/** Starts the operator's app. Whoever hasn't got it is led to the page where it can be had. */
export async function openOperatorApp({ appAndroidLink: link, appAndroidLink2: other }: Provider = {}) {
  if (!link) return;
  const id = packageIn(link) ?? packageIn(other);
  if (id && openApp(id)) return;
  if (!(await openLink(link)) && other) await openLink(other);
}
