import { type PictureName, pictures } from "@assets/pictures";
import { FlatList, Image, StyleSheet, View } from "react-native";
import { PersonRow } from "@/children";
import { Common } from "@/common";
import { useCurrentTheme, useLang } from "@/services/context";
import type { PersonRecord } from "@/services/session";
import { capitalize } from "@/services/text";
import { isSameId } from "@/services/values";
import { AppButton } from "@/ui/button/app-button";
import { Icon } from "@/ui/icon";
import { useOpenedEntry } from "@/ui/list/use-opened-entry";
import { useScreen } from "@/ui/screen/use-screen";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { CardPanel } from "./card-panel";
import { CardStatus } from "./card-status";
import { useChanges } from "./changes";
import { InvitationPanel } from "./invitation-panel";
import type { FamilyMember } from "./member";
import { MemberRow } from "./member-row";

interface Props {
  members: readonly FamilyMember[];
  person: PersonRecord;
  onManage: (member: FamilyMember) => void;
}

/** Everybody in the family, adults first. One at a time shows their card. */
export function MemberList({ members, person, onManage }: Props) {
  const adults = members.filter(({ is_child }) => !is_child);
  const children = members.filter(({ is_child }) => is_child);
  const family = [...adults, ...children];
  const { list, openedId, toggle } = useOpenedEntry(family);
  return (
    <FlatList
      ref={list}
      style={LayoutStyles.get().landscapeWidth66}
      contentContainerStyle={styles.list}
      data={family}
      extraData={openedId}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item: member }) => {
        const isOpen = isSameId(member.id, openedId);
        const row = { member, isOpen, onToggle: () => toggle(member.id) };
        const manage = () => onManage(member);
        return member.unconfirmed ? (
          <MemberRow {...row} status={<InvitationStatus member={member} />}>
            <InvitationPanel member={member} />
          </MemberRow>
        ) : (
          <MemberRow
            {...row}
            isOwn={isSameId(member.id, person.person_id)}
            onManage={manage}
            status={<CardStatus member={member} kind="small" />}
          >
            <CardPanel member={member} onManage={manage} />
          </MemberRow>
        );
      }}
      ListFooterComponent={person.is_child ? undefined : <Membership person={person} />}
    />
  );
}

function InvitationStatus({ member }: { member: FamilyMember }) {
  const { t } = useLang("cards");
  return (
    <Text kind="small" colour={member.declined ? "red" : "yellow"}>
      {t.text(member.declined ? "declined" : "waiting_for_acceptance")}
    </Text>
  );
}

/** The owner of the family's account can add members; an adult in somebody else's family can leave it. */
function Membership({ person }: { person: PersonRecord }) {
  const { t, lang } = useLang("cards");
  const { navigation } = useScreen();
  const { resign } = useChanges();
  if ((person.parent_person_id ?? 0) > 0)
    return (
      <View style={styles.membership}>
        <Text kind="body" style={styles.centred}>
          {t.text("you_are_member_of_family")}
          {person.parent_person_full_name}
        </Text>
        <AppButton
          text={t.text("to_individual")}
          onPress={resign}
          style={{ width: lang.title === "pl" ? 260 : 0.75 * Common.scaleWidth }}
        />
      </View>
    );
  if (!person.is_primary) return null;
  return (
    <PersonRow
      icon="common/plus"
      names={[t.text("add_person")]}
      onPress={() => navigation?.navigate("CardSubmitPerson")}
    />
  );
}

/** The family has no members yet. */
export function NobodyYet() {
  const { t } = useLang("cards");
  const { theme } = useCurrentTheme();
  const { navigation } = useScreen();
  const skyline: PictureName = theme === "day" ? "city/day" : "city/night";
  return (
    <View style={styles.nobody}>
      <Image source={pictures[skyline]} style={styles.skyline} resizeMode="cover" aria-hidden />
      <Text kind="entry" style={styles.centred}>
        {t.text("no_persons")}
      </Text>
      <AppButton
        text={capitalize(t.text("next", "common").toLowerCase())}
        icon={<Icon picture="common/forward" style={styles.arrow} tintColor="#ffffff" />}
        onPress={() => navigation?.navigate("CardSubmitPerson")}
        style={styles.next}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: 60 },
  membership: { alignItems: "center", gap: 5, padding: 20 },
  centred: { textAlign: "center" },
  nobody: { flex: 1, alignItems: "center", gap: 20, paddingTop: 100, paddingHorizontal: 20 },
  skyline: { position: "absolute", bottom: 0, left: 0, right: 0, width: "100%", height: 292 },
  next: { width: 200 },
  arrow: { width: 20, height: 20 },
});
