import { getLangTitles, requests, type WhenFocused } from "./client";

const allLanguages = () => `langs=${getLangTitles().join(",")}`;

/** With `onlyUrl` the operation gives its address and sends nothing. */
function addressOr(onlyUrl: true, whenFocused: WhenFocused, path: string): string;
function addressOr(onlyUrl: boolean, whenFocused: WhenFocused, path: string): string | ReturnType<typeof requests.get>;
function addressOr(onlyUrl: boolean, whenFocused: WhenFocused, path: string) {
  return onlyUrl ? requests.address(path) : requests.get(whenFocused, path);
}

export const contents = {
  getStartupInfoEx: ((whenFocused: WhenFocused, statics = false, agreements = false, onlyUrl = false) =>
    addressOr(
      onlyUrl,
      whenFocused,
      `/contents/startup_ex?card_states=1&texts_versions=1${statics ? "&statics=1" : ""}${agreements ? "&agreements=1" : ""}&${allLanguages()}`,
    )) as {
    (whenFocused: WhenFocused, statics: boolean, agreements: boolean, onlyUrl: true): string;
    (whenFocused: WhenFocused, statics?: boolean, agreements?: boolean): ReturnType<typeof requests.get>;
  },
  getStatics: ((whenFocused: WhenFocused, onlyUrl = false) =>
    addressOr(onlyUrl, whenFocused, `/contents/statics?${allLanguages()}`)) as AddressOrReply,
  getAgreements: ((whenFocused: WhenFocused, onlyUrl = false) =>
    addressOr(onlyUrl, whenFocused, `/contents/agreements?${allLanguages()}`)) as AddressOrReply,
};

interface AddressOrReply {
  (whenFocused: WhenFocused, onlyUrl: true): string;
  (whenFocused?: WhenFocused): ReturnType<typeof requests.get>;
}
