import { useCommon } from "@/common";
import { agreementsOf } from "@/services/agreements";
import { useLang, useNavigation } from "@/services/context";
import { MissingText } from "@/ui/answer/missing-text";
import { FormattedText } from "@/ui/formatted-text";
import { ScreenLayout, screen } from "@/ui/screen";

export default screen("PlantTreeAgreementsWrapper", () => {
  const { t, lang } = useLang("trees");
  const navigation = useNavigation();
  const rules = useCommon(() => agreementsOf("plant_tree", lang.title)[0]);
  return (
    <ScreenLayout title={t.text("title")}>
      {rules?.textFormatted ? (
        <FormattedText title={rules.title} text={rules.textFormatted} navigation={navigation} />
      ) : (
        <MissingText of="agreements" />
      )}
    </ScreenLayout>
  );
});
