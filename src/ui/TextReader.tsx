import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { Common } from "@/common";
import { useLang } from "@/services/context";
import { addNbspToStr } from "@/services/text";
import { BackPill } from "./button/back-pill";
import { FormattedText, type TextFormatted } from "./formatted-text";
import { askBeforeOpening, HtmlRenderer } from "./html";
import { ScreenLayout, screen } from "./screen";
import { PageTitle } from "./screen/page-title";
import { useScreen } from "./screen/use-screen";
import { Text } from "./text";

/** The text to read: `text`, or `html` in its place, or `textFormatted` in place of everything else. */
interface Content {
  title?: string;
  innerTitle?: string;
  /** Stands in place of the inner title. */
  subtitle?: string;
  text?: string;
  html?: string;
  textFormatted?: TextFormatted;
  /** Drawn above the text. */
  view?: ReactNode;
}

export interface TextReaderParameters extends Content {
  /** The content in a language. What is missing or empty there is taken from the other parameters. */
  getTranslatedContent?: (language: string) => Content | undefined;
}

/** A longer title has no room in the header. */
const LONGEST_TITLE = 25;

/** One long text on a screen of its own. */
export default screen("TextReader", (parameters) => {
  const { leave } = useScreen();
  const content = contentIn(useLang().lang.title, parameters);
  const { title, innerTitle, textFormatted } = content;
  const isTitleLong = title !== undefined && title.length > LONGEST_TITLE;
  return (
    <ScreenLayout title={isTitleLong ? "" : title}>
      {textFormatted ? (
        <FormattedText title={innerTitle} text={textFormatted} onBackPress={leave} />
      ) : (
        <PlainText {...content} isTitleLong={isTitleLong} />
      )}
    </ScreenLayout>
  );
});

function contentIn(language: string, parameters: TextReaderParameters): Content {
  const translated = parameters.getTranslatedContent?.(language) ?? {};
  const present = Object.entries(translated).filter(([, value]) => value);
  return { ...parameters, ...Object.fromEntries(present) };
}

function PlainText({
  innerTitle,
  subtitle,
  view,
  text,
  html,
  isTitleLong,
}: Content & { isTitleLong: boolean }) {
  const { name, leave } = useScreen();
  return (
    <>
      {subtitle ? (
        <PageTitle isOnShow={isTitleLong} style={styles.subtitle}>
          {subtitle}
        </PageTitle>
      ) : (
        <PageTitle
          role={innerTitle ? "heading" : "none"}
          isOnShow={isTitleLong}
          colour="blueLight"
          style={styles.innerTitle}
        >
          {innerTitle}
        </PageTitle>
      )}
      <ScrollView style={[styles.scroll, { width: Common.scaleWidth }]}>
        {view}
        {html ? (
          <HtmlRenderer html={html} setQuestion={askBeforeOpening(name)} />
        ) : (
          <Text colour="light" style={styles.text}>
            {addNbspToStr(text ?? "")}
          </Text>
        )}
      </ScrollView>
      <BackPill onPress={leave} />
    </>
  );
}

const text = { fontSize: 16 };

const styles = StyleSheet.create({
  innerTitle: { ...text, lineHeight: 20, marginTop: 30, textAlign: "center" },
  subtitle: { ...text, lineHeight: 20, marginTop: 20, paddingHorizontal: 20, textAlign: "center" },
  scroll: { flex: 1, marginTop: 30, marginBottom: 90, paddingHorizontal: 20 },
  text: { ...text, lineHeight: 20 },
});
