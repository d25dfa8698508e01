import { ActivityIndicator } from "react-native";
import { useCurrentTheme, useLang } from "@/services/context";
import { FormattedText } from "@/ui/formatted-text";
import { ScreenLayout, screen } from "@/ui/screen";
import { useScreen } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";

/** One of the city's rules or consents, in the app's language. */
export default screen("FormattedAgreements", ({ agreements, getAgreement, title }) => {
  const { t, lang } = useLang("about");
  const { activityColor } = useCurrentTheme().themeStyles.shapes;
  const { leave } = useScreen();
  const shown = agreements ? getAgreement?.(agreements, lang.title) : undefined;
  const text = shown?.textFormatted || shown?.text;
  return (
    <ScreenLayout title={title ?? t.text("regulations.title")}>
      {text ? (
        <FormattedText title={shown?.title} text={text} onBackPress={leave} />
      ) : (
        <ActivityIndicator size="large" style={sharedStyles.container} color={activityColor} />
      )}
    </ScreenLayout>
  );
});
