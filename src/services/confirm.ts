import { Common } from "@/common";

/** Asks the user a yes-or-no question. A question that is closed, replaced or never shown counts as no. */
export const confirm = (
  title: string,
  question: string,
  whenFocused: string | false = false,
): Promise<boolean> =>
  new Promise((onSettled) =>
    Common.setAlert({ alertTitle: title, question, alert: false, whenFocused, onSettled }),
  );
