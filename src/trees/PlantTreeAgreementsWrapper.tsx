import { agreementsOf } from "@/services/agreements";
import { useLang, useNavigation } from "@/services/context";
import { Busy } from "@/ui/answer/busy";
import { FormattedText } from "@/ui/formatted-text";
import { ScreenLayout, screen } from "@/ui/screen";

export default screen("PlantTreeAgreementsWrapper", () => {
  const { t, lang } = useLang("trees");
  const navigation = useNavigation();
  const rules = agreementsOf("plant_tree", lang.title)[0];
  return (
    <ScreenLayout title={t.text("title")}>
      {rules?.textFormatted ? (
        <FormattedText title={rules.title} text={rules.textFormatted} navigation={navigation} />
      ) : (
        <Busy />
      )}
    </ScreenLayout>
  );
});
