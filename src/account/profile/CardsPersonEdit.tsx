import { type ComponentType, type RefObject, useEffect, useEffectEvent, useRef, useState } from "react";
import { View } from "react-native";
import { Common } from "@/common";
import { translateDefault } from "@/i18n";
import { useCurrentTheme, useLang, useProfile } from "@/services/context";
import type { PersonRecord } from "@/services/session";
import { FormScroll } from "@/ui/form/form-scroll";
import { Pager, type PagerHandle } from "@/ui/pager";
import { PageShown } from "@/ui/pages/shown";
import { ScreenLayout, screen } from "@/ui/screen";
import { useCaption } from "@/ui/screen/captions";
import { FocusOnChange } from "@/ui/screen/focus";
import { outOfReach } from "@/ui/screen/out-of-reach";
import { useIsInFront, useScreen } from "@/ui/screen/use-screen";
import { sharedStyles } from "@/ui/styles";
import { TabStrip } from "@/ui/tab-strip";
import { SignedIn } from "../SignedIn";
import { ConsentsTab } from "./ConsentsTab";
import type { Contact } from "./changes";
import { InterestsTab } from "./InterestsTab";
import { PasswordChangeTab } from "./PasswordChangeTab";
import { PersonDataTab } from "./PersonDataTab";
import { type Mode, type Tab, type TabProps, tabsFor } from "./tabs";

const pages: Record<Mode, ComponentType<TabProps>> = {
  profile: PersonDataTab,
  password: PasswordChangeTab,
  interests: InterestsTab,
  agreements: ConsentsTab,
};

export interface EditorParameters {
  /** Without one, the editor is for the signed-in person. */
  person?: PersonRecord | false;
  editEnabled?: boolean;
  mode?: Mode;
  /** When it changes, the pages begin anew. */
  person_set_time?: number;
  /** For a caller that shows the same person: the city may take a while to send the changed record. */
  onSaved?: (changes: Contact) => void;
}

/** Data, password, interests and consents of the signed-in person or of a member of the household. */
export default screen("CardsPersonEdit", (parameters) => {
  const { t } = useLang("cards");
  return (
    <SignedIn>
      <ScreenLayout title={t.text("title")}>
        <SignedIn>{(profile) => <Editor {...parameters} profile={profile} />}</SignedIn>
      </ScreenLayout>
    </SignedIn>
  );
});

interface Props extends EditorParameters {
  profile: PersonRecord;
}

function Editor({ profile, mode = "profile", editEnabled = false, ...parameters }: Props) {
  const { t } = useLang("cards");
  const { backgroundColor } = useCurrentTheme().themeStyles.shapes;
  const { changeProfile, reloadProfile } = useProfile();
  const isInFront = useIsInFront();
  const { navigation } = useScreen();
  const pager = useRef<PagerHandle>(null);
  const [chosen, choose] = useState(mode);
  const isOwn = !parameters.person || parameters.person.person_id === profile.person_id;
  const person = isOwn ? profile : (parameters.person as PersonRecord);
  const tabs = tabsFor(person);
  // The person may have changed, and have no such page.
  const shown = tabs.find((tab) => tab.mode === chosen) ?? tabs[0];
  useCaption({ name: `CardsPersonEdit - ${translateDefault.text(shown.name, "cards")}` });

  // What is edited is sent as a whole, so it has to begin with what another phone may have changed.
  const renew = useEffectEvent(() => isOwn && reloadProfile());
  useEffect(() => {
    if (isInFront) renew();
  }, [isInFront]);

  /** The signed-in person's own record is shown elsewhere too. */
  const onSaved = (changes?: Contact) => {
    if (changes) parameters.onSaved?.(changes);
    if (!isOwn) return navigation?.setParams({ person: { ...person, ...changes } });
    if (changes) changeProfile(() => changes);
    reloadProfile();
  };

  return (
    <View style={[sharedStyles.container, { backgroundColor }]}>
      <FocusOnChange of={parameters.person_set_time} />
      <TabStrip
        tabs={tabs.map(({ mode, name }) => ({
          key: mode,
          title: t.text(mode === "profile" && isOwn ? "personal_my" : name),
        }))}
        chosen={shown.mode}
        onChoose={(mode) => {
          choose(mode);
          pager.current?.scrollTo(tabs.findIndex((tab) => tab.mode === mode));
        }}
      />
      <TabPages
        key={parameters.person_set_time}
        {...{ pager, tabs, shown, person, editEnabled, onSaved }}
        onPage={({ mode }) => choose(mode)}
      />
    </View>
  );
}

interface PagesProps extends TabProps {
  pager: RefObject<PagerHandle | null>;
  tabs: readonly Tab[];
  shown: Tab;
  onPage: (tab: Tab) => void;
}

function TabPages({ pager, tabs, shown, onPage, ...given }: PagesProps) {
  /** The pages that were in sight so far, and the first one, which asks the city for nothing. Only these are drawn. */
  const [seen, setSeen] = useState<readonly Mode[]>(["profile"]);
  const see = (tab: Tab | undefined) => {
    if (tab && !seen.includes(tab.mode)) setSeen([...seen, tab.mode]);
  };
  see(shown);
  return (
    <Pager
      ref={pager}
      pageWidth={Common.scaleWidth}
      firstPage={tabs.findIndex(({ mode }) => mode === shown.mode)}
      onPage={(page) => tabs[page] && onPage(tabs[page])}
      onSwipe={(page) => see(tabs[page])}
    >
      {tabs.map((tab) => {
        const Page = pages[tab.mode];
        return (
          <View key={tab.mode} style={sharedStyles.container} {...outOfReach(tab.mode !== shown.mode)}>
            <PageShown value={tab.mode === shown.mode}>
              <FormScroll>{seen.includes(tab.mode) && <Page {...given} />}</FormScroll>
            </PageShown>
          </View>
        );
      })}
    </Pager>
  );
}
