import { useLang } from "@/services/context";
import { Spinner } from "@/ui/answer/busy";
import { FormattedText } from "@/ui/formatted-text";
import { ScreenLayout, screen } from "@/ui/screen";
import { useScreen } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";

/** One rule or consent of the city, in the language of the moment. */
export default screen("FormattedAgreements", ({ agreements, getAgreement, title }) => {
  const { t, lang } = useLang("about");
  const { leave } = useScreen();
  const shown = agreements ? getAgreement?.(agreements, lang.title) : undefined;
  const text = shown?.textFormatted || shown?.text;
  return (
    <ScreenLayout title={title ?? t.text("regulations.title")}>
      {text ? (
        <FormattedText title={shown?.title} text={text} onBackPress={leave} />
      ) : (
        <Spinner style={sharedStyles.container} />
      )}
    </ScreenLayout>
  );
});
