import { Common } from "@/common";
import { type AlertKey, getTranslateDirect } from "@/i18n";

/** Shows a text of the section `alerts`, for code that runs outside the screens. */
export async function say(key: AlertKey, options: Omit<Parameters<typeof Common.setAlert>[0], "alert"> = {}) {
  const t = await getTranslateDirect("alerts");
  Common.setAlert({ ...options, alert: t.text(key) });
}
