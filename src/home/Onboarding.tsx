import { createRef } from "react";
import { StyleSheet, View } from "react-native";
import { Common, type ThemeStyles } from "@/common";
import { leaveApp } from "@/platform/back";
import { secureStorage } from "@/platform/storage";
import { withCommonContext } from "@/services/context";
import { AppButton } from "@/ui/app-button";
import { Pager, type PagerHandle } from "@/ui/pager";
import { ScreenBase, type ScreenProps } from "@/ui/screen";
import { LayoutStyles } from "@/ui/styles";
import { Slide, type SlideNumber, slides } from "./onboarding/slides";

/** In which newcomers see the app. */
const FIRST_THEME = "night";

interface State {
  /** From 1. */
  page: number;
}

/** Introduces the app to newcomers, and again to those who ask for it: then the parameter `forced` is set. */
class Onboarding extends ScreenBase<object, State> {
  static componentName = "Onboarding";
  state: State = { page: 1 };

  private readonly pager = createRef<PagerHandle>();
  private readonly isForced: boolean;
  /** The theme of the slides, which the app takes over in the end. */
  private readonly localThemeName: string;
  private readonly localTheme: ThemeStyles;

  constructor(props: ScreenProps) {
    super(props);
    this.isForced = Boolean(this.parameters<"Onboarding">().forced);
    this.localThemeName = this.isForced ? props.theme : FIRST_THEME;
    this.localTheme = props.getThemeStyles(this.localThemeName);
  }

  componentDidMount() {
    super.componentDidMount();
    if (this.props.navigation) this.props.setNavigation(this.props.navigation);
  }

  onNext = async () => {
    if (this.state.page === slides.length) await this.complete();
    else this.scrollTabsTo(this.state.page + 1);
  };

  complete = async () => {
    Common.onboarded = "1";
    this.props.setTheme(this.localThemeName);
    // A phone that can't store it shows the slides again next time; that keeps nobody out now.
    await secureStorage.set("ONBOARDED", "1").catch(() => {});
    this.props.navigation?.navigate("Main");
  };

  backPress = () => {
    if (this.state.page > 1) this.scrollTabsTo(this.state.page - 1);
    else if (this.isForced) this.props.navigation?.navigate("Main");
    else
      this.setAlert({
        alertTitle: this.t.text("ONBOARDING_CLOSE_APP_QUESTION_TITLE", "alerts"),
        question: this.t.text("ONBOARDING_CLOSE_APP_QUESTION", "alerts"),
        onAlertOK: leaveApp,
      });
  };

  private scrollTabsTo(page: number) {
    this.setState({ page });
    this.pager.current?.scrollTo(page - 1);
  }

  render() {
    const { page } = this.state;
    const isLast = page === slides.length;
    const width = Common.scaleWidth * LayoutStyles.get().landscape5Multipler;
    const skip = this.t.text("skip", "common");
    const next = isLast
      ? `${this.t.text("start", "common").toUpperCase()}!`
      : this.t.text("next", "common").toUpperCase();
    return (
      <View style={[styles.page, { backgroundColor: this.localTheme.shapes.onboardingBackgroundColor }]}>
        <Pager
          ref={this.pager}
          pageWidth={width}
          inset={(Common.scaleWidth - width) / 2}
          onlyNear
          onPage={(index) => this.setState({ page: index + 1 })}
        >
          {slides.map((slide, index) => (
            <Slide
              key={slide}
              number={(index + 1) as SlideNumber}
              isOnShow={index + 1 === page}
              width={width}
              colours={this.localTheme}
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
              onPress={this.complete}
              style={{ width: skip.length > 5 ? 115 : 85 }}
            />
          )}
        </View>
        <AppButton
          key={page}
          text={next}
          mode="green"
          onPress={this.onNext}
          style={[styles.next, { width: width - 70 }]}
        />
      </View>
    );
  }
}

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

export default withCommonContext(Onboarding);
