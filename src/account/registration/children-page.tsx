import { StepPage } from "@/ui/form/step-page";
import { childErrors, lacksConsent } from "./checks";
import { ChildBlock } from "./child-block";
import { Counter } from "./counter";
import { MOST_CHILDREN } from "./drafts";
import { fieldsOf, useFlow, useTexts } from "./flow";
import { householdForm } from "./forms";
import { Title } from "./page";
import { registerHousehold } from "./sending";

/** The last page for a household: its children. Then all members are registered at once. */
export function ChildrenPage() {
  const { form, send } = useFlow();
  const { t, text, error, sayError } = useTexts();
  const { childrenInfo, adultsInfo, adults, children: count } = form.values;
  const counted = childrenInfo.slice(0, count).map((child) => ({ child, fields: fieldsOf(child, form) }));

  const submitFamilyChildren = () => {
    let hasErrors = false;
    for (const { fields } of counted) fields.read();
    for (const [index, { child, fields }] of counted.entries()) {
      const errors = childErrors(child, adultsInfo.slice(0, adults), childrenInfo.slice(0, index), error);
      if (fields.showErrors(errors)) hasErrors = true;
      if (lacksConsent(child)) return sayError("REGISTRATION_AGREEMENTS_ERROR");
    }
    if (hasErrors) return sayError("REGISTRATION_FORM_ERROR");
    return send(() => registerHousehold(t, householdForm(form.values)));
  };

  return (
    <StepPage onNext={submitFamilyChildren} isBusy={form.isSending}>
      <Title text={text("family")} />
      <Counter
        text={text("select_children_count")}
        portraits={["account/girl", "account/boy"]}
        count={count}
        onMinus={() => form.set({ children: Math.max(0, count - 1) })}
        onPlus={() => form.set({ children: Math.min(MOST_CHILDREN, count + 1) })}
      />
      {counted.map(({ child, fields }, index) => (
        <ChildBlock
          // biome-ignore lint/suspicious/noArrayIndexKey: the children are known by their number
          key={index}
          number={index + 1}
          child={child}
          fields={fields}
          change={(changes) => {
            Object.assign(child, changes);
            form.set({});
          }}
        />
      ))}
    </StepPage>
  );
}
