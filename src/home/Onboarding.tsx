import { useMemo, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Common, ThemeTool } from "@/common";
import { leaveApp } from "@/platform/back";
import { secureStorage } from "@/platform/storage";
import { useCurrentTheme, useLang } from "@/services/context";
import { AppButton } from "@/ui/button/app-button";
import { Pager, type PagerHandle } from "@/ui/pager";
import { screen } from "@/ui/screen";
import { useBack, useScreen } from "@/ui/screen/use-screen";
import { LayoutStyles } from "@/ui/styles";
import { Slide, type SlideNumber, slides } from "./onboarding/slides";

/** The theme of the first introduction. */
const FIRST_THEME = "night";

/** Introduces the app at the first start. With `forced`, it was opened again from another screen. */
export default screen("Onboarding", ({ forced }) => {
  const { t } = useLang("common");
  const { navigation, setAlert } = useScreen();
  const { theme: current, setTheme } = useCurrentTheme();
  /** The theme of the slides. The app takes it over in the end. */
  const theme = forced ? current : FIRST_THEME;
  const colours = useMemo(() => new ThemeTool().getThemeStyles(theme), [theme]);
  const pager = useRef<PagerHandle>(null);
  /** Counted from 1. */
  const [page, setPage] = useState(1);
  const goTo = (next: number) => {
    setPage(next);
    pager.current?.scrollTo(next - 1);
  };
  const complete = async () => {
    Common.onboarded = "1";
    setTheme(theme);
    // If this can't be stored, the slides will show again at the next start.
    await secureStorage.set("ONBOARDED", "1").catch(() => {});
    navigation?.navigate("Main");
  };
  useBack(() => {
    if (page > 1) goTo(page - 1);
    else if (forced) navigation?.navigate("Main");
    else
      setAlert({
        alertTitle: t.text("ONBOARDING_CLOSE_APP_QUESTION_TITLE", "alerts"),
        question: t.text("ONBOARDING_CLOSE_APP_QUESTION", "alerts"),
        onAlertOK: leaveApp,
      });
  });
  const isLast = page === slides.length;
  const width = Common.scaleWidth * LayoutStyles.get().landscape5Multipler;
  const skip = t.text("skip");
  const next = isLast ? `${t.text("start").toUpperCase()}!` : t.text("next").toUpperCase();
  return (
    <View style={[styles.page, { backgroundColor: colours.shapes.onboardingBackgroundColor }]}>
      <Pager
        ref={pager}
        pageWidth={width}
        inset={(Common.scaleWidth - width) / 2}
        onlyNear
        onPage={(index) => setPage(index + 1)}
      >
        {slides.map((slide, index) => (
          <Slide
            key={slide}
            number={(index + 1) as SlideNumber}
            isOnShow={index + 1 === page}
            width={width}
            colours={colours}
          />
        ))}
      </Pager>
      <View style={styles.top} pointerEvents="box-none">
        <View
          style={styles.dots}
          accessible
          role="progressbar"
          aria-label={`${page} / ${slides.length}`}
          aria-valuemin={1}
          aria-valuemax={slides.length}
          aria-valuenow={page}
        >
          {slides.map((slide, index) => (
            <View
              key={slide}
              style={[styles.dot, { backgroundColor: index + 1 === page ? "#05d9dc" : "#ffffff" }]}
            />
          ))}
        </View>
        {!isLast && (
          <AppButton
            text={skip}
            mode="green.little"
            onPress={complete}
            style={{ width: skip.length > 5 ? 115 : 85 }}
          />
        )}
      </View>
      <AppButton
        key={page}
        text={next}
        mode="green"
        onPress={isLast ? complete : () => goTo(page + 1)}
        style={[styles.next, { width: width - 70 }]}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, overflow: "hidden" },
  top: {
    position: "absolute",
    top: 10,
    left: 20,
    right: 20,
    // The last slide has no button here, and the dots stay where they are.
    minHeight: 50,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 10,
  },
  // They move closer together beside a long word on a narrow phone.
  dots: {
    width: 187,
    flexShrink: 1,
    flexDirection: "row",
    justifyContent: "space-around",
    paddingVertical: 7,
    paddingHorizontal: 4,
    borderRadius: 12,
    // The skies of the pictures are pale.
    backgroundColor: "#0b2a4a99",
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
  next: { position: "absolute", bottom: 20, alignSelf: "center", marginVertical: 0 },
});
