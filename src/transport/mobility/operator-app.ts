import { openApp } from "@/platform/apps";
import { openLink } from "@/services/links";
import type { Provider } from "./vehicles";

/** The package name in a link to an app store. */
const packageIn = (link = "") => (/.\?id=([^&]+)/.exec(link) ?? /.&id=([^&]+)/.exec(link))?.[1];

/** Opens the operator's app, or its page in the app store if it isn't installed. */
export async function openOperatorApp({ appAndroidLink: link, appAndroidLink2: other }: Provider = {}) {
  if (!link) return;
  const id = packageIn(link) ?? packageIn(other);
  if (id && openApp(id)) return;
  if (!(await openLink(link)) && other) await openLink(other);
}
