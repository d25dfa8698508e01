import { useState } from "react";
import { translateDefault } from "@/i18n";
import { useLang } from "@/services/context";
import { ScreenLayout, screen } from "@/ui/screen";
import { useCaption } from "@/ui/screen/captions";
import { WeatherPages } from "./pages";
import { type Tab, tabs } from "./tabs";

/** The forecast, the air, places to swim, and the city's articles about the weather. */
export default screen("Weather", ({ mode = tabs[0] }) => {
  const { t } = useLang("weather");
  const [tab, setTab] = useState<Tab>(mode);
  const name = translateDefault("tabs", "weather")[tabs.indexOf(tab)];
  useCaption({ name: `${translateDefault.text("title", "weather")} - ${name}` });
  return (
    <ScreenLayout title={t.text("title")}>
      <WeatherPages chosen={tab} onChoose={setTab} />
    </ScreenLayout>
  );
});
