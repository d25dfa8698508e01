import { type ComponentType, createRef } from "react";
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
} from "react-native";
import { Common } from "@/common";
import { translateDefault } from "@/i18n";
import { type CommonProps, type Navigation, withCommonContext } from "@/services/context";
import type { PersonRecord } from "@/services/session";
import { FormScroll } from "@/ui/form-scroll";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { Text } from "@/ui/text";
import { TopBar } from "@/ui/top-bar";
import Login from "../Login";
import { ConsentsTab } from "./ConsentsTab";
import { InterestsTab } from "./InterestsTab";
import { PasswordChangeTab } from "./PasswordChangeTab";
import { PersonDataTab } from "./PersonDataTab";
import { type Mode, nameOf, tabsFor } from "./tabs";

/** What the editor hands to each of its pages. */
export interface TabProps {
  person: PersonRecord;
  editEnabled: boolean;
  /** The city has the changes, and the person has read that it has. */
  onSaved: () => void;
  /** Leaves the editor. */
  leave: () => void;
}

const pages: Record<Mode, ComponentType<TabProps & CommonProps & { navigation?: Navigation }>> = {
  profile: PersonDataTab,
  password: PasswordChangeTab,
  interests: InterestsTab,
  agreements: ConsentsTab,
};

export interface EditorParameters {
  person?: PersonRecord;
  editEnabled?: boolean;
  mode?: Mode;
  person_set_time?: number;
}

interface State {
  person?: PersonRecord;
  editEnabled: boolean;
  mode: Mode;
  /** Another number builds the pages anew. */
  opened: number;
  /** The pages that have been in sight. The others ask the city for nothing yet, and can't fail either. */
  seen: ReadonlySet<Mode>;
}

/** Data, password, interests and consents of the signed-in person or of a member of the household. */
class CardsPersonEdit extends ScreenBase<object, State> {
  static componentName = "CardsPersonEdit";
  private readonly strip = createRef<ScrollView>();
  private readonly pager = createRef<ScrollView>();
  /** Whose session it is. Whoever signs in after them doesn't see what they had open. */
  private owner = this.profile ? this.profile.person_id : undefined;
  private left?: Pick<State, "person" | "editEnabled">;

  state: State = (() => {
    const given = this.parameters<"CardsPersonEdit">();
    this.isNewer("person_set_time");
    const person = this.props.route?.params ? given.person : this.profile || undefined;
    const mode = given.mode ?? "profile";
    const seen = new Set<Mode>(["profile", mode]);
    return { person, editEnabled: Boolean(given.editEnabled), mode, opened: 0, seen };
  })();

  componentDidUpdate() {
    if (this.isNewer("person_set_time")) {
      const { person, editEnabled } = this.parameters<"CardsPersonEdit">();
      return this.show(person, Boolean(editEnabled));
    }
    if (!Common.key) {
      if (!this.state.person) return;
      this.left = this.state;
      return this.setState({ person: undefined });
    }
    if (!this.profile) return;
    const isSameOwner = this.owner === this.profile.person_id;
    this.owner = this.profile.person_id;
    if (this.state.person) return;
    if (isSameOwner && this.left?.person) this.show(this.left.person, this.left.editEnabled);
    else if (!this.props.route?.params || this.left) this.show(this.profile, false);
  }

  private show(person: PersonRecord | undefined, editEnabled: boolean) {
    this.left = undefined;
    // Another person may have no such page.
    const mode = tabsFor(person).some((tab) => tab.mode === this.state.mode) ? this.state.mode : "profile";
    const seen = new Set<Mode>(["profile", mode]);
    this.setState(({ opened }) => ({ person, editEnabled, mode, opened: opened + 1, seen }), this.showMode);
  }

  screenName = () => `CardsPersonEdit - ${translateDefault.text(nameOf(this.state.mode), "cards")}`;

  backPress = this.leave;

  private get tabs() {
    return tabsFor(this.state.person);
  }

  choose = (mode: Mode) => {
    this.see(mode);
    this.setState({ mode }, this.showMode);
  };

  private see(mode: Mode | undefined) {
    if (mode && !this.state.seen.has(mode)) this.setState(({ seen }) => ({ seen: new Set(seen).add(mode) }));
  }

  /** Brings the strip and the pages to the chosen tab. */
  private showMode = () => {
    const index = this.tabs.findIndex((tab) => tab.mode === this.state.mode);
    if (index < 0) return;
    Common.setScreenName(this.screenName());
    this.movingTo = index;
    this.strip.current?.scrollTo({ x: 100 * index });
    this.pager.current?.scrollTo({ x: index * Common.scaleWidth });
  };

  /** The page to which a touched tab is moving the pages; those on the way don't count. */
  private movingTo?: number;

  private onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const place = nativeEvent.contentOffset.x / Common.scaleWidth;
    const index = Math.round(place);
    if (this.movingTo === undefined)
      for (const near of [Math.floor(place), Math.ceil(place)]) this.see(this.tabs[near]?.mode);
    if (Math.abs(place - index) > 0.01) return;
    if (this.movingTo === undefined || this.movingTo === index) this.onRest(index);
  };

  private onRest(index: number) {
    this.movingTo = undefined;
    const mode = this.tabs[index]?.mode;
    if (mode && mode !== this.state.mode) this.choose(mode);
  }

  private get isOneself() {
    const { person } = this.state;
    return Boolean(person && this.profile && person.person_id === this.profile.person_id);
  }

  /** Their own record is shown elsewhere too. */
  private onSaved = () => {
    if (this.isOneself) this.props.reloadProfile();
  };

  private renderTabs() {
    const { fontColors, shapes } = this.themeStyles;
    const { mode: current } = this.state;
    return (
      <View style={[styles.strip, { borderColor: shapes.blueBorderColorSemitransparent }]}>
        <ScrollView ref={this.strip} horizontal showsHorizontalScrollIndicator={false} role="tablist">
          {this.tabs.map(({ mode, name }) => (
            <Pressable
              key={mode}
              role="tab"
              aria-selected={mode === current}
              onPress={() => this.choose(mode)}
              style={[styles.tab, mode === current && { borderColor: fontColors.blueSelectableSelected }]}
            >
              <Text
                style={[
                  styles.tabText,
                  { color: mode === current ? fontColors.blueSelectableSelected : fontColors.blueSelectable },
                ]}
              >
                {this.t.text(mode === "profile" && this.isOneself ? "personal_my" : name, "cards")}
              </Text>
            </Pressable>
          ))}
        </ScrollView>
      </View>
    );
  }

  private renderPages(person: PersonRecord) {
    const { editEnabled, opened, seen } = this.state;
    return (
      <ScrollView
        ref={this.pager}
        horizontal
        pagingEnabled
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        onScroll={this.onScroll}
        scrollEventThrottle={16}
        onLayout={this.showMode}
      >
        {this.tabs.map(({ mode }) => {
          const Tab = pages[mode];
          return (
            <FormScroll key={`${mode}-${opened}`} style={{ width: Common.scaleWidth }}>
              {seen.has(mode) && (
                <Tab
                  {...this.props}
                  person={person}
                  editEnabled={editEnabled}
                  onSaved={this.onSaved}
                  leave={this.leave}
                />
              )}
            </FormScroll>
          );
        })}
      </ScrollView>
    );
  }

  render() {
    if (!Common.key) return <Login internal doNotNavigate navigation={this.props.navigation} />;
    const { person } = this.state;
    return (
      <ScreenLayout
        topMenu={
          <TopBar
            navigation={this.props.navigation}
            title={this.t.text("title", "cards")}
            alternativeBack={() => Common.closeAlertOrExecute(this.leave)}
            getScreenName={this.screenName}
          />
        }
        page={
          <View style={[styles.page, { backgroundColor: this.themeStyles.shapes.backgroundColor }]}>
            {this.renderTabs()}
            {person && this.renderPages(person)}
          </View>
        }
      />
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 57 },
  strip: { borderBottomWidth: 1 },
  tab: {
    justifyContent: "center",
    minHeight: 48,
    paddingHorizontal: 14,
    borderBottomWidth: 2,
    borderColor: "transparent",
  },
  tabText: { fontFamily: "overpassregular", fontSize: 16 },
});

export default withCommonContext(CardsPersonEdit);
