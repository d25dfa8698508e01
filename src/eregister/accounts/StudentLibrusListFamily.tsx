import { useEffect } from "react";
import { ScrollView } from "react-native";
import { SignedIn } from "@/account";
import { useLang } from "@/services/context";
import { type Id, isSameId } from "@/services/values";
import { NothingCame } from "@/ui/answer/nothing-came";
import { Icon } from "@/ui/icon";
import { screen, useOpeningNumber } from "@/ui/screen";
import { useScreen } from "@/ui/screen/use-screen";
import { PupilPhoto } from "../parts/photo";
import { isChild, nameOfMember, pupilsIn } from "./family";
import { AccountsPage } from "./page";
import { ListTitle, PersonRow, PersonSkeletons } from "./person-row";
import { useFamily } from "./queries";

/** Chooses the member of the household whose school data to open. */
export default screen("StudentLibrusListFamily", ({ person_id }) => (
  <AccountsPage>
    <SignedIn>
      <Pupils key={useOpeningNumber()} wanted={person_id} />
    </SignedIn>
  </AccountsPage>
));

/** `wanted`: the child that a notification was about. It may belong to a resident who was signed in before. */
function Pupils({ wanted }: { wanted?: Id }) {
  const { t } = useLang("edziennik");
  const { navigation } = useScreen();
  const { data, alert, refetch } = useFamily();
  const isInFamily = data?.some(({ id }) => isSameId(id, wanted));
  useEffect(() => {
    if (isInFamily && navigation?.isFocused())
      navigation.navigate("StudentLibrusListFamilyTokens", { personId: wanted });
  }, [isInFamily, wanted, navigation]);
  if (!data) return alert ? <NothingCame text={alert} onRetry={refetch} /> : <PersonSkeletons />;
  const open = (personId: Id | false) => navigation?.navigate("StudentLibrusListFamilyTokens", { personId });
  return (
    <ScrollView>
      <ListTitle text={t.text("list_family")} />
      {pupilsIn(data).map((member) => (
        <PersonRow
          key={member.id}
          picture={<PupilPhoto photo={member.card_info?.card_photo} size={54} />}
          title={nameOfMember(member)}
          lines={[Number(member.id) > 0 ? t.text(isChild(member) ? "student" : "parent") : undefined]}
          onPress={() => open(member.id)}
        />
      ))}
      <PersonRow picture={<Others />} title={t.text("list_non_family")} onPress={() => open(false)} />
    </ScrollView>
  );
}

function Others() {
  return <Icon picture="school/others" style={{ width: 40, height: 40 }} />;
}
