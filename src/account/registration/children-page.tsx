import { StepPage } from "@/ui/form/step-page";
import { childErrors, lacksConsent } from "./checks";
import { ChildBlock } from "./child-block";
import { Counter } from "./counter";
import { MOST_CHILDREN } from "./drafts";
import { enteredIn, useFlow, useTexts } from "./flow";
import { householdForm } from "./forms";
import { Title } from "./page";
import { registrationOfHousehold } from "./sending";

/** The last page for a household: its children. Then all members are registered at once. */
export function ChildrenPage() {
  const { form, send } = useFlow();
  const { text, error, sayError } = useTexts();
  const { childrenInfo, children: count } = form.values;
  const counted = childrenInfo.slice(0, count).map((child) => form.fieldsOf(child));

  const submitFamilyChildren = () => {
    const entered = enteredIn(form);
    const adults = entered.adultsInfo.slice(0, entered.adults);
    let hasErrors = false;
    for (const [index, child] of counted.entries()) {
      const errors = childErrors(child.values, adults, entered.childrenInfo.slice(0, index), error);
      if (child.showErrors(errors)) hasErrors = true;
      if (lacksConsent(child.values)) return sayError("REGISTRATION_INTERESTS_ERROR");
    }
    if (hasErrors) return sayError("REGISTRATION_FORM_ERROR");
    return send(registrationOfHousehold(householdForm(entered)));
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
      {counted.map((child, index) => (
        <ChildBlock
          // biome-ignore lint/suspicious/noArrayIndexKey: the children are known by their number
          key={index}
          number={index + 1}
          child={child}
        />
      ))}
    </StepPage>
  );
}
