import { Image, ScrollView, StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { useLang } from "@/services/context";
import type { PersonRecord } from "@/services/session";
import { isSameId } from "@/services/values";
import { SkeletonBone, SkeletonBones } from "@/ui/answer/skeleton";
import { AppButton } from "@/ui/button/app-button";
import { Icon } from "@/ui/icon";
import { Card } from "@/ui/list/card";
import { useScreen } from "@/ui/screen/use-screen";
import { EDGE, LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { ENDED, ISSUED, isRenewalOffered, shownState } from "./card";
import { CardStatus } from "./card-status";
import { MemberFact } from "./fact";
import type { FamilyMember, MemberPart } from "./member";
import { MemberActions } from "./member-actions";
import { MemberSections } from "./sections";

interface Props {
  member: FamilyMember;
  /** The signed-in person. */
  person: PersonRecord;
  onPart: (part: MemberPart) => void;
}

/** A member of the family: the card, the city's data, and the possible actions. */
export function MemberPage({ member, person, onPart }: Props) {
  const isOwn = isSameId(member.id, person.person_id);
  // In somebody else's family, a resident can change only the own record.
  const mayChange = isOwn || !((person.parent_person_id ?? 0) > 0);
  return (
    <ScrollView style={LayoutStyles.get().landscapeWidth66} contentContainerStyle={styles.page}>
      <Holder member={member} />
      {!(isOwn && person.is_child) && <RenewalHint member={member} isOwn={isOwn} mayChange={mayChange} />}
      <MemberSections member={member} />
      {mayChange && <MemberActions member={member} isOwn={isOwn} onPart={onPart} />}
    </ScrollView>
  );
}

function Holder({ member }: { member: FamilyMember }) {
  const { t } = useLang("cards");
  const { card_info: card } = member;
  return (
    <View style={styles.holder}>
      <Photo photo={card?.card_photo} />
      <View style={styles.facts}>
        <MemberFact label={t.text("lastname")} value={member.lastname.toUpperCase()} isPrivate />
        <MemberFact label={t.text("name")} value={member.firstname.toUpperCase()} isPrivate />
        <MemberFact
          label={t.text("cardnum")}
          value={card?.card_id || t.text("not_issued").toUpperCase()}
          isPrivate
        />
        <MemberFact label={t.text("status")} value={<CardStatus member={member} />} />
      </View>
    </View>
  );
}

function Photo({ photo }: { photo: string | undefined }) {
  return (
    <View style={styles.photo}>
      {photo ? (
        <Image
          source={{ uri: `data:image/png;base64,${photo}` }}
          style={styles.portrait}
          resizeMode="cover"
          aria-hidden
        />
      ) : (
        <Icon picture="placeholder/photo" style={styles.sign} />
      )}
    </View>
  );
}

interface HintProps {
  member: FamilyMember;
  isOwn: boolean;
  mayChange: boolean;
}

/** The card ends soon, or has ended. */
function RenewalHint({ member, isOwn, mayChange }: HintProps) {
  const { t } = useLang("cards");
  const { navigation } = useScreen();
  const { id: state } = shownState(member);
  if (!isRenewalOffered(member) || (state !== ISSUED && state !== ENDED)) return null;
  const [text, label] =
    state === ISSUED ? (["ends_soon", "renew"] as const) : (["ended", "submit_request1"] as const);
  return (
    <Card style={styles.hint}>
      <Text kind="body" style={styles.centred}>
        {t.text(text)}
      </Text>
      {mayChange && (
        <AppButton
          text={t.text(label)}
          mode="blue.little"
          onPress={() =>
            navigation?.navigate("CardSubmitRequest", {
              third_person: isOwn ? 0 : 1,
              person_id: member.id,
              renew: 1,
            })
          }
          style={{ width: (2 / 3) * Common.scaleWidth }}
        />
      )}
    </Card>
  );
}

export const MemberSkeleton = () => (
  <View style={[styles.page, styles.bones]}>
    <SkeletonBone containerStyle={styles.photo} />
    <SkeletonBones count={6} style={styles.bar} />
  </View>
);

const styles = StyleSheet.create({
  page: { paddingBottom: 60 },
  holder: { flexDirection: "row", alignItems: "flex-start", gap: 20, padding: 20 },
  facts: { flex: 1, gap: 8 },
  photo: {
    width: 130,
    height: 150,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 8,
    overflow: "hidden",
    backgroundColor: "rgba(148, 239, 253, 0.1)",
  },
  portrait: { width: "100%", height: "100%" },
  sign: { width: 40, height: 40 },
  hint: {
    alignItems: "center",
    gap: 5,
    marginHorizontal: EDGE,
    marginBottom: 20,
    padding: 16,
  },
  centred: { textAlign: "center" },
  bones: { padding: 20, gap: 15 },
  bar: { height: 40 },
});
