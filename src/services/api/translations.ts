import { settings } from "@/common";
import type { RequestOptions } from "../http";
import { given, type Lang } from "./address";
import { post } from "./client";

/** The translator knows the app, not the person. */
const requestConfig = { headers: { Authorization: `Bearer ${settings.translationToken}` } };

export const translations = {
  requestConfig,
  /** The content travels encrypted, with the vector that it was encrypted with; so does the result. */
  translate: (
    text: { content: string; vector: string; mode?: number; targetLang?: Lang; sourceLang?: Lang },
    options?: RequestOptions,
  ) =>
    post<{ result?: unknown }>("/translate", {
      body: {
        content: text.content,
        content2: text.vector,
        mode: text.mode ?? false,
        lang: given(text.targetLang),
        lang2: given(text.sourceLang),
      },
      ...options,
      ...requestConfig,
    }),
};
