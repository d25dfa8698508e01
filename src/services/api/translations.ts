import { settings } from "@/common";
import type { RequestOptions } from "../http";
import { ifSet, type Lang } from "./address";
import { post } from "./client";

/** The server identifies the app, not the user. */
const requestConfig = { headers: { Authorization: `Bearer ${settings.translationToken}` } };

export const translations = {
  requestConfig,
  /** The content is encrypted with the vector beside it; so is the result. */
  translate: (
    text: { content: string; vector: string; mode?: number; targetLang?: Lang; sourceLang?: Lang },
    options?: RequestOptions,
  ) =>
    post("/translate", {
      body: {
        content: text.content,
        content2: text.vector,
        mode: text.mode ?? false,
        lang: ifSet(text.targetLang),
        lang2: ifSet(text.sourceLang),
      },
      changes: false,
      ...options,
      ...requestConfig,
    }),
};
