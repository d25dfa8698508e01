import { Common } from "@/common";
import { given, type Lang } from "./address";
import { requests, type WhenFocused } from "./client";

/** The translator knows the app, not the person. */
const requestConfig = { headers: { Authorization: `Bearer ${Common.translateServerAccessToken}` } };

export const translations = {
  requestConfig,
  translate: (
    whenFocused: WhenFocused,
    content: string,
    content2: string,
    mode: number | false = false,
    lang?: Lang | false,
    lang2?: Lang | false,
  ) =>
    requests.post(
      whenFocused,
      "/translate",
      { content, content2, mode, lang: given(lang), lang2: given(lang2) },
      requestConfig,
    ),
};
