import { useMemo } from "react";
import { useCommon } from "@/common";
import { inLanguage } from "./agreements";
import { useLang } from "./context";
import { type Reader, readReply, record, text } from "./replies";

/** One of the city's fixed texts in the user's language: `useFixedText("cards_faq_app", faq)`. */
export function useFixedText<Type>(name: string, read: Reader<Type>): Type | undefined {
  const { lang } = useLang();
  const data = useCommon(() => inLanguage("statics", lang.title)[name]);
  return useMemo(() => readReply({ data, asked: name }, read), [data, name, read]);
}

/** The same outside a component. */
export const fixedText = <Type>(name: string, language: string, read: Reader<Type>): Type | undefined =>
  readReply({ data: inLanguage("statics", language)[name], asked: name }, read);

/** A fixed text that fills a page. */
export const page = record({}, { title: text, html: text });
