import { StyleSheet, View } from "react-native";
import { Common } from "@/common";
import { api } from "@/services/api";
import { useLang } from "@/services/context";
import { type Id, isSameId } from "@/services/values";
import { AppButton } from "@/ui/button/app-button";
import { useForm } from "@/ui/form";
import { CheckboxRow } from "@/ui/form/checkbox-row";
import { FormScroll } from "@/ui/form/form-scroll";
import { RestingForm } from "@/ui/form/resting-form";
import { useDelivery } from "@/ui/form/use-delivery";
import { FocusedPage } from "@/ui/screen/focus";
import { useBack, useScreen } from "@/ui/screen/use-screen";
import { Separator } from "@/ui/separator";
import { LayoutStyles } from "@/ui/styles";
import { Text } from "@/ui/text";
import { TextField } from "@/ui/text-field";
import { findIn, permissionChange, usePermissions } from "./queries";

/** The phone must not fill in its owner's data here. */
const other = { textContentType: "none", icon: "common/person" } as const;

interface Props {
  childId: Id;
  onClose: () => void;
}

/** Asks the kindergarten to let another person fetch the child. */
export function PermissionForm({ childId, onClose }: Props) {
  const { t } = useLang("children");
  const { setAlert } = useScreen();
  // The city's errors use these names.
  const form = useForm(`Permission ${childId}`, {
    firstname: "",
    lastname: "",
    pesel: "",
    card_number: "",
    /** Whether each of the two declarations is ticked. */
    ticks: [false, false] as readonly boolean[],
  });
  const { ticks } = form.values;
  useBack(onClose);

  const { data: known } = usePermissions(childId, true);
  const find = findIn(
    childId,
    (permissions, before?: readonly Id[]) =>
      before &&
      permissions.some(
        ({ id, pesel }) => pesel === form.values.pesel && !before.some((one) => isSameId(one, id)),
      ),
  );
  const onDone = () => {
    if (!form.end()) return;
    onClose();
    Common.setAlert({
      alertTitle: t.text("KINDERGARDEN_PERMISSIONS_ADD_SUCCESS_TITLE", "alerts"),
      alert: t.text("KINDERGARDEN_PERMISSIONS_ADD_SUCCESS", "alerts"),
    });
  };
  const deliver = useDelivery(form, { find, onDone });
  const send = async () => {
    if (ticks.includes(false))
      return setAlert({ alert: t.text("KINDERGARDEN_PERMISSIONS_ADD_AGREEMENTS_ERROR", "alerts") });
    const { firstname, lastname, pesel, card_number: cardNumber } = form.values;
    const isIncomplete = form.showErrors({
      firstname: !firstname && t.text("errors.no_name"),
      lastname: !lastname && t.text("errors.no_lastname"),
      pesel: !pesel && t.text("errors.no_pesel"),
      card_number: !cardNumber && t.text("errors.no_cardnum"),
    });
    if (isIncomplete) return;
    const permission = { childId, firstname, lastname, pesel, cardNumber };
    const add = () => api.children.addPermission(permission);
    const clue = known?.map(({ id }) => id);
    const problem = await deliver({ ...permissionChange(childId, "ADD", add), clue });
    if (problem) form.tell(t, problem);
  };

  return (
    <FocusedPage>
      <FormScroll pageStyle={styles.page} isResting={form.isSending}>
        <Text kind="heading" colour="light" style={styles.title}>
          {t.text("permissions")}
        </Text>
        <Separator />
        <RestingForm form={form}>
          <View style={[styles.form, LayoutStyles.get().fieldsContainer]}>
            <Text kind="body" style={styles.title}>
              {t.text("add_person1")}
            </Text>
            <TextField {...form.field("firstname")} {...other} placeholder={`${t.text("name")} *`} />
            <TextField {...form.field("lastname")} {...other} placeholder={`${t.text("lastname")} *`} />
            <TextField
              {...form.field("pesel")}
              {...other}
              placeholder={`${t.text("pesel")} *`}
              keyboardType="number-pad"
            />
            <TextField
              {...form.field("card_number")}
              {...other}
              placeholder={`${t.text("cardnum")} *`}
              icon="menu/card"
              keyboardType="number-pad"
            />
            {(["confirmation1", "confirmation2"] as const).map((text, place) => (
              <CheckboxRow
                key={text}
                text={t.text(text)}
                getValue={() => Boolean(ticks[place])}
                onPress={() => form.set({ ticks: ticks.map((tick, at) => (at === place ? !tick : tick)) })}
              />
            ))}
            <AppButton text={t.text("add")} loading={form.isSending} onPress={() => form.send(send)} />
          </View>
        </RestingForm>
      </FormScroll>
    </FocusedPage>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 50 },
  title: { paddingVertical: 15, textAlign: "center" },
  form: { gap: 5 },
});
