import { DateTime } from "luxon";
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { alertTextOf } from "@/services/answers";
import { useLang } from "@/services/context";
import { type Id, isSameId } from "@/services/values";
import { NothingCame } from "@/ui/answer/nothing-came";
import { AppButton } from "@/ui/button/app-button";
import { Icon } from "@/ui/icon";
import { useScreen } from "@/ui/screen/use-screen";
import { askForCode, encodeCode } from "../client/grant";
import { PupilPhoto } from "../parts/photo";
import { kindOf, type LibrusAccountEntry, unlinkAccount } from "./accounts";
import { CodeForDevelopers } from "./code-for-developers";
import { isNamesake, memberOf, nameOfMember, pupilsIn } from "./family";
import { linkLibrusAccount, type Outcome, openLibrusAccount } from "./open";
import { ListTitle, PersonRow, PersonSkeletons } from "./person-row";
import { type FamilyMember, renewLinkedAccounts, useFamily, useLinkedAccounts } from "./queries";

interface Props {
  /** The resident who has linked the accounts. */
  owner: Id;
  /** The member to whom the accounts belong; false for those that match nobody in the list of pupils. */
  member: Id | false;
  /** Shows the code of a login instead of using it. */
  isDebug?: boolean;
}

const ADDING = "add";

export function Accounts({ owner, member, isDebug }: Props) {
  const { t } = useLang("edziennik");
  const family = useFamily();
  const { data: accounts } = useLinkedAccounts(owner);
  const { navigation, setAlert } = useScreen();
  /** The account that is being opened. */
  const [busy, setBusy] = useState<Id>();
  const [code, setCode] = useState<string>();

  if (family.alert && !family.data) return <NothingCame text={family.alert} onRetry={family.refetch} />;
  if (!family.data || !accounts) return <PersonSkeletons />;

  const person = member !== false && family.data.find(({ id }) => isSameId(id, member));
  const listed = accounts.filter((account) =>
    person ? isNamesake(account, person) : !memberOf(pupilsIn(family.data), account),
  );

  const work = async (account: Id, act: () => Promise<Outcome>) => {
    if (busy !== undefined) return;
    setBusy(account);
    const { error } = await act();
    setBusy(undefined);
    if (error) setAlert({ alert: alertTextOf(t, error) });
  };

  const open = (account: LibrusAccountEntry) =>
    work(account.id2, async () => {
      const outcome = await openLibrusAccount(owner, account, photoOf(family.data, account));
      if (outcome.data && navigation?.isFocused()) navigation.navigate("StudentHomeLibrus");
      return outcome;
    });

  const add = () =>
    work(ADDING, async () => {
      if (isDebug) {
        const given = await askForCode().catch(() => undefined);
        setCode(given && encodeCode(given));
        return {};
      }
      const outcome = await linkLibrusAccount(owner);
      await renewLinkedAccounts(owner);
      // The login may have been for another member's account: then show that member's list.
      if (outcome.data) navigation?.setParams({ personId: memberOf(family.data, outcome.data)?.id ?? false });
      return outcome;
    });

  const remove = (account: LibrusAccountEntry) =>
    setAlert({
      question: `${t.text("account_del_1")} „${nameOfMember(account)}” ${t.text("account_del_2")}`,
      onAlertOK: async () => {
        await unlinkAccount(owner, account.id2);
        renewLinkedAccounts(owner);
      },
    });

  return (
    <ScrollView>
      {isDebug && <CodeForDevelopers code={code} />}
      <ListTitle
        text={
          person ? `${nameOfMember(person)} - ${t.text("account_related")}` : t.text("list_non_family_raw")
        }
      />
      {listed.map((account) => (
        <PersonRow
          key={account.id2}
          picture={<PupilPhoto photo={photoOf(family.data, account)} size={54} />}
          title={nameOfMember(account)}
          lines={[
            t.text(kindOf(account) ?? "account_types.parent"),
            account.added === undefined
              ? undefined
              : `${t.text("added")}: ${DateTime.fromSeconds(account.added).toFormat("dd.MM.yyyy HH:mm")}`,
          ]}
          isBusy={busy === account.id2}
          onPress={() => open(account)}
        >
          <View style={styles.remove}>
            <AppButton
              text={t.text("delete")}
              mode="red.little"
              disabled={busy !== undefined}
              onPress={() => remove(account)}
              onPressInstant
            />
          </View>
        </PersonRow>
      ))}
      <PersonRow
        picture={<AddSign />}
        title={t.text("account_login_to_add")}
        isBusy={busy === ADDING}
        onPress={add}
      />
    </ScrollView>
  );
}

const photoOf = (family: readonly FamilyMember[], account: LibrusAccountEntry) =>
  memberOf(family, account)?.card_info?.card_photo;

function AddSign() {
  return <Icon picture="school/add" style={styles.sign} />;
}

const styles = StyleSheet.create({
  remove: { alignItems: "center", marginTop: -8 },
  sign: { width: 40, height: 40 },
});
