import { useLang } from "@/services/context";
import { ScreenLayout, screen } from "@/ui/screen";
import { TopBar } from "@/ui/screen/top-bar";
import { useScreen } from "@/ui/screen/use-screen";
import { AdoptionForm } from "./adoption-form";

/** Asks the shelter for the virtual adoption of an animal. */
export default screen("AnimalForm", ({ animal }) => {
  const { t } = useLang("animals");
  const { navigation } = useScreen();
  return (
    <ScreenLayout topMenu={<TopBar navigation={navigation} title={t.text("form")} noSideMenu />}>
      {animal && <AdoptionForm key={animal.id} animal={animal} />}
    </ScreenLayout>
  );
});
