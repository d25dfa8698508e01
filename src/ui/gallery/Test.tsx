import { pictures } from "@assets/pictures";
import { LinearGradient } from "expo-linear-gradient";
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { useCurrentTheme } from "@/services/context";
import { IconDropdown, ThemedDropdown } from "../dropdown";
import { FaqAccordion } from "../faq";
import { FormattedText } from "../formatted-text";
import { askBeforeOpening, EmbeddedVideo, HtmlRenderer } from "../html";
import { CachedSvgImage } from "../icon";
import { SlidingFilterPanel } from "../sliding-filter-panel";
import { sharedStyles } from "../styles";
import { Text } from "../text";
import { agreement, article, districts, questions } from "./samples";

const parts = { reading: Reading, answers: Answers, choosing: Choosing, agreement: Agreement };

export default function Test({ route }: { route: { params?: { part?: keyof typeof parts } } }) {
  const { themeStyles } = useCurrentTheme();
  const Part = parts[route.params?.part ?? "reading"];
  return (
    <LinearGradient colors={themeStyles.bgGradientColors} style={sharedStyles.container}>
      <Part />
    </LinearGradient>
  );
}

function Reading() {
  return (
    <ScrollView style={{ padding: 20 }}>
      <HtmlRenderer html={article} setQuestion={askBeforeOpening()} />
      <EmbeddedVideo
        video={{ embed: '<iframe src="https://www.facebook.com/plugins/post.php"></iframe>' }}
        setQuestion={askBeforeOpening()}
      />
      <EmbeddedVideo video={{ embed: '<iframe src="/_city"></iframe>' }} setQuestion={askBeforeOpening()} />
    </ScrollView>
  );
}

function Answers() {
  return <FaqAccordion questions={questions} />;
}

function Agreement() {
  return <FormattedText title="Regulamin karty mieszkańca" text={agreement} onBackPress={() => {}} />;
}

function Choosing() {
  const { themeStyles } = useCurrentTheme();
  const [district, setDistrict] = useState<string>();
  const [reset, setReset] = useState(1);
  const withIcons = districts.map((item) => ({
    ...item,
    icon: (
      <CachedSvgImage
        pngSource={pictures["common/location"]}
        style={{ width: 20, height: 20 }}
        tintColor={themeStyles.buttonColors.iconsSafeWhite}
      />
    ),
  }));
  return (
    <View style={{ flex: 1, paddingHorizontal: 20, paddingTop: 60 }}>
      <ThemedDropdown data={districts} selected={district} label="Dzielnica" onChangeText={setDistrict} />
      <IconDropdown data={withIcons} selected={district} onChangeText={setDistrict} itemCount={5} />
      <Text style={{ color: themeStyles.fontColors.light }} onPress={() => setReset(reset + 1)}>
        Zamknij
      </Text>
      <SlidingFilterPanel
        offsetTop={250}
        handlerHeight={20}
        containerMaximumHeight={300}
        containerHeightReset={reset}
      >
        <View
          style={{
            flex: 1,
            justifyContent: "flex-end",
            overflow: "hidden",
            backgroundColor: themeStyles.shapes.backgroundColor,
            padding: 20,
          }}
        >
          <ThemedDropdown data={districts} selected={district} label="Dzielnica" onChangeText={setDistrict} />
        </View>
      </SlidingFilterPanel>
    </View>
  );
}
