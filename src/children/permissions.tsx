import { type ReactNode, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { SignedIn } from "@/account";
import { Common } from "@/common";
import { api } from "@/services/api";
import { deliver } from "@/services/ask";
import { useLang } from "@/services/context";
import { type Id, isSameId } from "@/services/values";
import { Awaited } from "@/ui/answer/awaited";
import { SkeletonBones } from "@/ui/answer/skeleton";
import { AppButton } from "@/ui/button/app-button";
import { Pages } from "@/ui/pages";
import { useScreen } from "@/ui/screen/use-screen";
import { Separator } from "@/ui/separator";
import { Text } from "@/ui/text";
import type { PageProps } from "./child";
import type { PickupPermission } from "./permission";
import { PermissionForm } from "./permission-form";
import { PersonRow } from "./person-row";
import { findIn, permissionChange, usePermissions } from "./queries";

/** The people who may fetch a child. Only the owner of the family's account can change the list. */
export function KindergardenPermissions({ child }: PageProps) {
  const [isAdding, setAdding] = useState(false);
  return (
    <SignedIn>
      {({ is_primary }) => (
        <Pages>
          <Permissions childId={child.id} onAdd={is_primary ? () => setAdding(true) : undefined} />
          {isAdding && <PermissionForm childId={child.id} onClose={() => setAdding(false)} />}
        </Pages>
      )}
    </SignedIn>
  );
}

interface Props {
  childId: Id;
  /** Missing if the resident can't change the list. */
  onAdd?: () => void;
}

function Permissions({ childId, onAdd }: Props) {
  const { t } = useLang("children");
  const [opened, setOpened] = useState<Id>();
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text kind="heading" colour="light" style={styles.title}>
        {t.text("pickup_permissions")}
      </Text>
      <Separator />
      <Awaited answer={usePermissions(childId)} waiting={<SkeletonBones count={3} style={styles.bone} />}>
        {(permissions) =>
          permissions.map((permission) => {
            const isOpen = isSameId(permission.id, opened);
            return (
              <PermissionRow
                key={permission.id}
                permission={permission}
                isOpen={isOpen}
                onPress={() => setOpened(isOpen ? undefined : permission.id)}
              >
                {onAdd && <RemoveButton childId={childId} permissionId={permission.id} />}
              </PermissionRow>
            );
          })
        }
      </Awaited>
      {onAdd && <PersonRow icon="school/add" names={[t.text("add_person")]} onPress={onAdd} />}
    </ScrollView>
  );
}

/** In the order of the permissions' states in the texts. */
const colours = ["yellow", "green", "red"] as const;
const REFUSED = 2;

interface RowProps {
  permission: PickupPermission;
  isOpen: boolean;
  onPress: () => void;
  children: ReactNode;
}

function PermissionRow({ permission, isOpen, onPress, children }: RowProps) {
  const { t } = useLang("children");
  const { firstname = "", lastname = "", pesel, date } = permission;
  const state = permission.state === 0 || permission.state === 1 ? permission.state : REFUSED;
  return (
    <>
      <PersonRow names={[firstname, lastname]} isOpen={isOpen} onPress={onPress} />
      {isOpen && (
        <View style={styles.details}>
          <Detail label={t.text("status", "cards")}>
            <Text kind="strong" colour={colours[state]}>
              {t("card_states")[state]}
            </Text>
          </Detail>
          <Detail label={t.text("pesel", "cards")}>
            <Text kind="strong" ref={Common.occludeView}>
              {pesel}
            </Text>
          </Detail>
          <Detail label={t.text("date_add", "cards")}>
            <Text kind="strong">{date}</Text>
          </Detail>
          {children}
        </View>
      )}
      <Separator />
    </>
  );
}

function Detail({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View style={styles.detail}>
      <Text kind="body">{label}</Text>
      {children}
    </View>
  );
}

function RemoveButton({ childId, permissionId }: { childId: Id; permissionId: Id }) {
  const { t } = useLang("alerts");
  const { setAlert } = useScreen();
  const isConfirmed = () =>
    new Promise<boolean>((onSettled) =>
      setAlert({
        alertTitle: t.text("KINDERGARDEN_PERMISSIONS_REMOVE_QUESTION_TITLE"),
        question: t.text("KINDERGARDEN_PERMISSIONS_REMOVE_QUESTION"),
        alertOK: t.text("KINDERGARDEN_PERMISSIONS_REMOVE_QUESTION_BUTTON"),
        questionMode: 1,
        onSettled,
      }),
    );
  const remove = async () => {
    if (!(await isConfirmed())) return;
    const { problem } = await deliver(t, {
      ...permissionChange(childId, "REMOVE", () => api.children.deletePermission({ childId, permissionId })),
      what: `Permission withdrawn ${childId} ${permissionId}`,
      find: findIn(childId, (permissions) => permissions.every(({ id }) => !isSameId(id, permissionId))),
    });
    Common.setAlert({ alert: problem ? problem.alert : t.text("KINDERGARDEN_PERMISSIONS_REMOVE_SUCCESS") });
  };
  return <AppButton mode="red.little" text={t.text("remove", "children")} onPress={remove} />;
}

const styles = StyleSheet.create({
  page: { paddingBottom: 50 },
  title: { paddingVertical: 15, paddingHorizontal: 20, textAlign: "center" },
  bone: { height: 64, marginVertical: 5, marginHorizontal: 20 },
  details: { gap: 10, paddingHorizontal: 20, paddingBottom: 10 },
  detail: { flexDirection: "row", justifyContent: "space-between", gap: 10 },
});
