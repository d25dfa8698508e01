import { useRef } from "react";
import { useLang } from "@/services/context";
import { ScreenLayout, screen } from "@/ui/screen";
import { Footer, type FooterHandle } from "@/ui/screen/footer";
import { Announcements } from "./articles/announcements";

/** The city's announcements. */
export default screen("Alerts", () => {
  const { t } = useLang("articles");
  const footer = useRef<FooterHandle>(null);
  return (
    <ScreenLayout title={t.text("alerts")}>
      <Announcements onScroll={(event) => footer.current?.animate(event)} />
      <Footer ref={footer} />
    </ScreenLayout>
  );
});
