import { getLangTitles, requests, type WhenFocused } from "./client";

const allLanguages = () => `langs=${getLangTitles().join(",")}`;

export const contents = {
  getStartupInfoEx: <OnlyUrl extends boolean = false>(
    whenFocused: WhenFocused,
    statics = false,
    agreements = false,
    onlyUrl?: OnlyUrl,
  ) => {
    const parts = ["card_states=1", "texts_versions=1"];
    if (statics) parts.push("statics=1");
    if (agreements) parts.push("agreements=1");
    return requests.get(
      whenFocused,
      `/contents/startup_ex?${parts.join("&")}&${allLanguages()}`,
      {},
      onlyUrl,
    );
  },
  getStatics: <OnlyUrl extends boolean = false>(whenFocused: WhenFocused, onlyUrl?: OnlyUrl) =>
    requests.get(whenFocused, `/contents/statics?${allLanguages()}`, {}, onlyUrl),
  getAgreements: <OnlyUrl extends boolean = false>(whenFocused: WhenFocused, onlyUrl?: OnlyUrl) =>
    requests.get(whenFocused, `/contents/agreements?${allLanguages()}`, {}, onlyUrl),
};
