import { useMemo } from "react";
import { useCommon } from "@/common";
import { inLanguage } from "./agreements";
import { useLang } from "./context";
import { type Reader, readReply } from "./replies";

/** One of the city's fixed texts in the user's language: `useFixedText("cards_faq_app", faq)`. */
export function useFixedText<Type>(name: string, read: Reader<Type>): Type | undefined {
  const { lang } = useLang();
  const data = useCommon(() => inLanguage("statics", lang.title)[name]);
  return useMemo(() => readReply({ data, asked: name }, read), [data, name, read]);
}
