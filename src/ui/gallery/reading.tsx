import { ScrollView, View } from "react-native";
import { settings } from "@/common";
import type { Navigation } from "@/services/context";
import { FaqAccordion } from "../faq";
import { FormattedText } from "../formatted-text";
import { askBeforeOpening, EmbeddedVideo, HtmlRenderer } from "../html";
import type { TextReaderParameters } from "../TextReader";
import { agreement, article, questions } from "./samples";
import { Button, Switches } from "./switches";

export function Article() {
  const ask = askBeforeOpening();
  const frame = (address: string) => ({ embed: `<iframe src="${address}"></iframe>` });
  return (
    <ScrollView contentContainerStyle={{ padding: 20 }}>
      <HtmlRenderer html={article} setQuestion={ask} />
      <EmbeddedVideo video={frame(`https://www.${settings.socialSite}/morvik`)} setQuestion={ask} />
      <EmbeddedVideo video={frame(`${settings.web}/storage/pictures/map-trifold/2.png`)} setQuestion={ask} />
    </ScrollView>
  );
}

export function Agreement({ navigation }: { navigation: Navigation }) {
  return <FormattedText title="Regulamin karty mieszkańca" text={agreement} navigation={navigation} />;
}

export function Faq() {
  return <FaqAccordion questions={questions} />;
}

export function FaqArticle() {
  return <FaqAccordion questions={questions} mode="article" />;
}

export function Reader({ navigation }: { navigation: Navigation }) {
  const open = (parameters: TextReaderParameters) => () => navigation.navigate("TextReader", parameters);
  const inTwoLanguages = {
    subtitle: "",
    getTranslatedContent: (language: string) =>
      language === "ua"
        ? { title: "Про місто", innerTitle: "Морвік", text: "Місто біля моря." }
        : { title: "O mieście", innerTitle: "Morvik", text: "Miasto nad morzem." },
    view: <Switches />,
  };
  return (
    <View style={{ alignItems: "center", gap: 20, paddingTop: 60 }}>
      <Button label="Text in two languages" onPress={open(inTwoLanguages)} />
      <Button
        label="HTML"
        onPress={open({ title: "Utrudnienia", subtitle: "Most Żeglarski", html: article })}
      />
      <Button label="Formatted text" onPress={open({ innerTitle: "Regulamin", textFormatted: agreement })} />
    </View>
  );
}
