import { useCommon } from "@/common";
import { useLang } from "@/services/context";
import { MissingText } from "@/ui/answer/missing-text";
import { FormattedText } from "@/ui/formatted-text";
import { ScreenLayout, screen } from "@/ui/screen";
import { useScreen } from "@/ui/screen/use-screen";

/** One of the city's rules or consents, in the app's language. */
export default screen("FormattedAgreements", ({ agreements, getAgreement, source = "agreements", title }) => {
  const { t, lang } = useLang("about");
  const { leave } = useScreen();
  const shown = useCommon(() => getAgreement?.(agreements, lang.title));
  const text = shown?.textFormatted || shown?.text;
  return (
    <ScreenLayout title={title ?? t.text("regulations.title")}>
      {text ? (
        <FormattedText title={shown?.title} text={text} onBackPress={leave} />
      ) : (
        <MissingText of={source} />
      )}
    </ScreenLayout>
  );
});
