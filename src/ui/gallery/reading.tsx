import { useContext } from "react";
import { View } from "react-native";
import { settings } from "@/common";
import { langs } from "@/i18n";
import { CommonContext, type Navigation } from "@/services/context";
import { AppButton } from "../button/app-button";
import { FaqAccordion } from "../faq";
import { FormattedText } from "../formatted-text";
import { askBeforeOpening, EmbeddedVideo, HtmlRenderer } from "../html";
import type { TextReaderParameters } from "../TextReader";
import { Text } from "../text";
import { agreement, article, questions } from "./samples";
import { State } from "./state";

const frame = (address: string) => ({ embed: `<iframe src="${address}"></iframe>` });

export function Html() {
  const ask = askBeforeOpening();
  return (
    <>
      <State name="all that an editor may use">
        <HtmlRenderer html={article} setQuestion={ask} />
      </State>
      <State name="a frame of a social site, and of another">
        <EmbeddedVideo video={frame(`https://www.${settings.socialSite}/morvik`)} setQuestion={ask} />
        <EmbeddedVideo
          video={frame(`${settings.web}/storage/pictures/map-trifold/2.png`)}
          setQuestion={ask}
        />
      </State>
    </>
  );
}

export function Questions() {
  return (
    <>
      <State name="groups">
        <FaqAccordion questions={questions} />
      </State>
      <State name="as an article">
        <FaqAccordion questions={questions.slice(1)} mode="article" />
      </State>
    </>
  );
}

export function Texts({ navigation }: { navigation: Navigation }) {
  const open = (parameters: TextReaderParameters) => () => navigation.navigate("TextReader", parameters);
  const inTwoLanguages: TextReaderParameters = {
    subtitle: "",
    getTranslatedContent: (language) =>
      language === "ua"
        ? { title: "Про місто", innerTitle: "Морвік", text: "Місто біля моря." }
        : { title: "O mieście", innerTitle: "Morvik", text: "Miasto nad morzem." },
    view: <OtherLanguage />,
  };
  return (
    <>
      {(["title", "heading", "entry", "body", "strong", "small"] as const).map((kind) => (
        <State key={kind} name={kind}>
          <Text kind={kind}>Miasto nad morzem, które budzi się o świcie, gdy wracają kutry</Text>
        </State>
      ))}
      <State name="the route TextReader">
        <AppButton text="Text in two languages" onPressInstant onPress={open(inTwoLanguages)} />
        <AppButton
          text="HTML"
          onPressInstant
          onPress={open({ title: "Utrudnienia", subtitle: "Most Żeglarski", html: article })}
        />
        <AppButton
          text="Formatted text"
          onPressInstant
          onPress={open({ innerTitle: "Regulamin", textFormatted: agreement })}
        />
      </State>
      <State name="formatted text within a page">
        <FormattedText title="Regulamin karty mieszkańca" text={agreement} onlyContents />
      </State>
    </>
  );
}

function OtherLanguage() {
  const { lang, setLang } = useContext(CommonContext);
  const other = langs.find((one) => one !== lang);
  return (
    <View>
      <AppButton text={other?.titleFull} onPressInstant onPress={() => other && setLang(other)} />
    </View>
  );
}
