import { useState } from "react";
import { StyleSheet } from "react-native";
import { Common, settings } from "@/common";
import { useLang } from "@/services/context";
import { openLink } from "@/services/links";
import { type Id, isSameId } from "@/services/values";
import { Awaited } from "@/ui/answer/awaited";
import { Dropdown } from "@/ui/dropdown";
import { Text } from "@/ui/text";
import { ItemRow } from "./item-row";
import {
  ASH,
  BULKY,
  ELECTRICAL,
  faultIn,
  getWasteTypesToSubmit,
  type Item,
  type ItemType,
  type PickupForm,
} from "./pickup";
import { type PickupKind, usePickupLists } from "./queries";
import { StepFrame } from "./step-frame";

const UNION_FORM = "/gospodarka/gospodarka-odpadami/formularz-bezplatnego-odbioru-duzych-elektoodpadow/";

type Fault = ReturnType<typeof faultIn>;

/** The kind of waste to be collected. */
export function KindStep({ form }: { form: PickupForm }) {
  const { t } = useLang("wastes");
  const lists = usePickupLists();
  const [fault, setFault] = useState<Fault>();
  const { kind, items } = form.values;

  const goOn = () => {
    if (kind === ELECTRICAL) return openLink(settings.waste.union + UNION_FORM);
    if (kind === ASH) return form.go("person");
    if (!lists.data) return lists.refetch();
    const [, types] = lists.data;
    const found = faultIn(types, items);
    setFault(found);
    const wastes = getWasteTypesToSubmit(types, items);
    const missing =
      found?.what === "limit"
        ? "WASTES_FORM_RODZAJ_AMOUNT_LIMIT"
        : wastes.length === 0 && "WASTES_FORM_SELECT_RODZAJ";
    if (missing) Common.setAlert({ alert: t.text(missing, "alerts") });
    form.set({ wastes });
    if (!found && !missing) form.go("person");
  };

  const change = (id: Id, more: Item) => {
    form.set({ items: { ...form.values.items, [id]: { ...form.values.items[id], ...more } } });
    if (fault && isSameId(fault.id, id)) setFault(undefined);
  };
  return (
    <StepFrame form={form} next={kind === ELECTRICAL ? "info" : "next"} onNext={goOn}>
      <Text kind="body">{t.text("submit.intro")}</Text>
      <Awaited answer={lists}>
        {([kinds, types]) => (
          <>
            <KindChoice kinds={kinds} chosen={kind} onChoose={(other) => form.set({ kind: other })} />
            {kind === BULKY && <Items types={types} {...{ items, fault, change }} />}
            {kind === ASH && <Text kind="body">{t.text("submit.pickup_continue_to_the_next_page")}</Text>}
            {kind === ELECTRICAL &&
              ([1, 2, 3] as const).map((line) => (
                <Text key={line} kind="body">
                  {t.text(`submit.pickup_mode_1_text_${line}`)}
                </Text>
              ))}
          </>
        )}
      </Awaited>
    </StepFrame>
  );
}

interface KindChoiceProps {
  kinds: readonly PickupKind[];
  chosen: number;
  onChoose: (kind: number) => void;
}

function KindChoice({ kinds, chosen, onChoose }: KindChoiceProps) {
  const { t } = useLang("wastes");
  const electrical = t("submit.pickup_mode_names")
    .at(-1)
    ?.replace(/^.*?\. /, "");
  const options = [
    ...kinds.filter(({ id }) => [BULKY, ASH].includes(Number(id))),
    { id: ELECTRICAL, name: electrical },
  ];
  return (
    <>
      <Text kind="heading" style={styles.title}>
        {t.text("submit.pickup_mode")}
      </Text>
      <Dropdown
        entries={options}
        textOf={({ id, name }) => `${id}. ${name}`}
        label={t.text("submit.pickup_mode")}
        chosen={options.find(({ id }) => Number(id) === chosen)}
        onChoose={({ id }) => onChoose(Number(id))}
      />
    </>
  );
}

interface ItemsProps {
  types: readonly ItemType[];
  items: PickupForm["values"]["items"];
  fault: Fault;
  change: (id: Id, more: Item) => void;
}

function Items({ types, items, fault, change }: ItemsProps) {
  const { t } = useLang("wastes");
  return (
    <>
      <Text kind="heading">{t.text("submit.pickup_type")}</Text>
      {types.map((type) => (
        <ItemRow
          key={type.id}
          type={type}
          item={items[type.id]}
          fault={fault && isSameId(fault.id, type.id) ? fault.what : undefined}
          onChange={(more) => change(type.id, more)}
        />
      ))}
    </>
  );
}

const styles = StyleSheet.create({ title: { marginTop: 10 } });
