import { useReducer, useState } from "react";
import { childErrors, lacksConsent } from "./checks";
import { ChildBlock, childFields } from "./child-block";
import { trySendFamily } from "./city-answers";
import { Counter } from "./counter";
import { emptyChild } from "./drafts";
import { useFlow, useOnLeave, useTexts } from "./flow";
import { householdForm } from "./forms";
import { NextButton, Page, Title } from "./page";

const MOST_CHILDREN = 9;

/** The last page of a household: all its children, and then everybody is registered at once. */
export function ChildrenPage() {
  const { state, change, changeChild, next, ask, say, sayError } = useFlow();
  const { t, text, error } = useTexts();
  const { childrenInfo, adultsInfo, adults } = state;
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const formOf = (index: number) => childFields(childrenInfo[index] ?? emptyChild, redraw);
  const [forms, setForms] = useState(() =>
    Array.from({ length: state.children }, (_, index) => formOf(index)),
  );

  const read = () => {
    const children = forms.map((form, index) => ({ ...emptyChild, ...childrenInfo[index], ...form.read() }));
    return { children, entered: [...children, ...childrenInfo.slice(children.length)] };
  };

  const setCount = (children: number) => {
    if (children < 0 || children > MOST_CHILDREN) return;
    // A child who was counted before is there again with what was entered.
    const { entered } = read();
    change({ children, childrenInfo: entered.length < children ? [...entered, emptyChild] : entered });
    setForms(children > forms.length ? [...forms, formOf(forms.length)] : forms.slice(0, children));
  };

  useOnLeave(() => change({ childrenInfo: read().entered }));

  const submitFamilyChildren = async () => {
    const { children, entered } = read();
    change({ childrenInfo: entered });
    let hasErrors = false;
    for (const [index, child] of children.entries()) {
      const errors = childErrors(child, adultsInfo.slice(0, adults), children.slice(0, index), error);
      if (forms[index]?.refuse(errors)) hasErrors = true;
      if (lacksConsent(child)) return sayError("REGISTRATION_AGREEMENTS_ERROR");
    }
    if (hasErrors) return sayError("REGISTRATION_FORM_ERROR");
    const household = householdForm({ ...state, childrenInfo: entered });
    const refusal = await ask(trySendFamily(household, t));
    return refusal ? say(refusal) : next({ isSent: true });
  };

  return (
    <Page footer={<NextButton onPress={submitFamilyChildren} />}>
      <Title text={text("family")} />
      <Counter
        text={text("select_children_count")}
        portraits={["account/girl", "account/boy"]}
        count={forms.length}
        onMinus={() => setCount(forms.length - 1)}
        onPlus={() => setCount(forms.length + 1)}
      />
      {forms.map((fields, index) => (
        <ChildBlock
          // biome-ignore lint/suspicious/noArrayIndexKey: the children are known by their number
          key={index}
          number={index + 1}
          child={childrenInfo[index] ?? emptyChild}
          fields={fields}
          change={(changes) => changeChild(index, changes)}
        />
      ))}
    </Page>
  );
}
