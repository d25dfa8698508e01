import { type ComponentType, createRef } from "react";
import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { translateDefault } from "@/i18n";
import { type CommonProps, type Navigation, withCommonContext } from "@/services/context";
import type { PersonRecord } from "@/services/session";
import { FormScroll } from "@/ui/form-scroll";
import { outOfReach } from "@/ui/out-of-reach";
import { Pager, type PagerHandle } from "@/ui/pager";
import { ScreenBase, ScreenLayout } from "@/ui/screen";
import { Beginning } from "@/ui/screen/beginning";
import { sharedStyles } from "@/ui/styles";
import { TabStrip } from "@/ui/tab-strip";
import { TopBar } from "@/ui/top-bar";
import { SignedIn } from "../SignedIn";
import { ConsentsTab } from "./ConsentsTab";
import type { Contact } from "./changes";
import { InterestsTab } from "./InterestsTab";
import { PasswordChangeTab } from "./PasswordChangeTab";
import { PersonDataTab } from "./PersonDataTab";
import { type Mode, nameOf, type Tab, tabsFor } from "./tabs";

/** What the editor hands to each of its pages. */
export interface TabProps {
  person: PersonRecord;
  editEnabled: boolean;
  /** The city has the changes; gets those that the person's record shows. */
  onSaved: (changes?: Contact) => void;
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
  person?: PersonRecord | false;
  editEnabled?: boolean;
  mode?: Mode;
  person_set_time?: number;
  /** For whoever shows the same person: the city may take a while to tell what has changed. */
  onSaved?: (changes: Contact) => void;
}

interface State {
  /** Who the editor was opened for; without anybody it is for the person herself. */
  other?: PersonRecord | false;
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
  private readonly pager = createRef<PagerHandle>();

  state: State = (() => {
    const { person, editEnabled, mode = "profile" } = this.parameters<"CardsPersonEdit">();
    this.isNewer("person_set_time");
    return {
      other: person,
      editEnabled: Boolean(editEnabled),
      mode,
      opened: 0,
      seen: new Set<Mode>(["profile", mode]),
    };
  })();

  componentDidUpdate() {
    if (!this.isNewer("person_set_time")) return;
    const { person, editEnabled } = this.parameters<"CardsPersonEdit">();
    // Another person may have no such page.
    const tabs = tabsFor(person || this.profile || undefined);
    const mode = tabs.some((tab) => tab.mode === this.state.mode) ? this.state.mode : "profile";
    const seen = new Set<Mode>(["profile", mode]);
    this.setState(
      ({ opened }) => ({ other: person, editEnabled: Boolean(editEnabled), mode, opened: opened + 1, seen }),
      () => this.pager.current?.jumpTo(this.shown),
    );
  }

  /** Whose data the pages show. */
  private get person() {
    return this.state.other || this.profile || undefined;
  }

  screenName = () => `CardsPersonEdit - ${translateDefault.text(nameOf(this.state.mode), "cards")}`;

  backPress = this.leave;

  private get tabs() {
    return tabsFor(this.person);
  }

  /** The place of the chosen tab among those that this person has. */
  private get shown() {
    return Math.max(
      0,
      this.tabs.findIndex(({ mode }) => mode === this.state.mode),
    );
  }

  private choose = (mode: Mode) => this.show(mode, () => this.pager.current?.scrollTo(this.shown));

  private show(mode: Mode, then?: () => void) {
    this.see(mode);
    this.setState({ mode }, () => {
      Common.setScreenName(this.screenName());
      then?.();
    });
  }

  private see(mode: Mode | undefined) {
    if (mode && !this.state.seen.has(mode)) this.setState(({ seen }) => ({ seen: new Set(seen).add(mode) }));
  }

  private onPage = (page: number) => {
    const mode = this.tabs[page]?.mode;
    if (mode && mode !== this.state.mode) this.show(mode);
  };

  private get isOneself() {
    const { person } = this;
    return Boolean(person && this.profile && person.person_id === this.profile.person_id);
  }

  /** Their own record is shown elsewhere too. */
  private onSaved = (changes?: Contact) => {
    const { profile, setProfile, reloadProfile } = this.props;
    if (changes) this.parameters<"CardsPersonEdit">().onSaved?.(changes);
    if (!this.isOneself) return;
    if (changes && profile) setProfile({ ...profile, ...changes });
    reloadProfile();
  };

  private renderTabs() {
    const titleOf = ({ mode, name }: Tab) => (mode === "profile" && this.isOneself ? "personal_my" : name);
    const tabs = this.tabs.map((tab) => ({ key: tab.mode, title: this.t.text(titleOf(tab), "cards") }));
    return <TabStrip tabs={tabs} chosen={this.state.mode} onChoose={this.choose} />;
  }

  private renderPages(person: PersonRecord) {
    const { editEnabled, opened, seen } = this.state;
    return (
      <Pager
        ref={this.pager}
        pageWidth={Common.scaleWidth}
        firstPage={this.shown}
        onPage={this.onPage}
        onSwipe={(page) => this.see(this.tabs[page]?.mode)}
      >
        {this.tabs.map(({ mode }, place) => {
          const Tab = pages[mode];
          return (
            <View
              key={`${mode}-${opened}`}
              style={sharedStyles.container}
              {...outOfReach(place !== this.shown)}
            >
              <FormScroll>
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
            </View>
          );
        })}
      </Pager>
    );
  }

  render() {
    return (
      <SignedIn>
        <ScreenLayout
          topMenu={
            <TopBar
              navigation={this.props.navigation}
              title={this.t.text("title", "cards")}
              getScreenName={this.screenName}
            />
          }
          page={
            <View style={[styles.page, { backgroundColor: this.themeStyles.shapes.backgroundColor }]}>
              <Beginning of={this.state.editEnabled} />
              <SignedIn>
                {(profile) => (
                  <>
                    {this.renderTabs()}
                    {this.renderPages(this.state.other || profile)}
                  </>
                )}
              </SignedIn>
            </View>
          }
        />
      </SignedIn>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1 },
});

export default withCommonContext(CardsPersonEdit);
