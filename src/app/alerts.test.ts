import { beforeEach, expect, test, vi } from "vitest";
import { Common } from "@/common";
import { confirm } from "@/services/confirm";
import type { AlertRequest } from "@/ui/balloon";
import { Alerts } from "./alerts";
import { Shell } from "./shell";

let shell: Shell;
let alerts: Alerts;

const shown = () => {
  const { balloon } = shell.state;
  return balloon && (balloon.question || balloon.alert);
};
const press = async (button: "onClose" | "onConfirm") => {
  alerts[button]();
  await vi.advanceTimersByTimeAsync(64);
};

beforeEach(() => {
  vi.useFakeTimers();
  shell = new Shell();
  shell.setState({ ready: true });
  alerts = new Alerts(shell);
  alerts.install();
  Common.isComponentFocused = { Main: true };
});

test("no message runs the action of an earlier one, however that one ended", async () => {
  const leave = vi.fn();
  const ends = [
    () => press("onClose"),
    () => Common.closeAlertOrExecute(() => {}),
    () => alerts.withdrawForced(),
  ];
  for (const end of ends) {
    leave.mockClear();
    if (end === ends[2]) alerts.showForced({ alert: "Brak sieci", onAlertClose: leave });
    else Common.setAlert({ alert: "Nic się nie wczytało", onAlertClose: leave });
    await end();
    leave.mockClear();
    Common.setAlert({ alert: "Wylogowano" });
    await press("onClose");
    expect(leave).not.toHaveBeenCalled();
  }
});

test("the back button passes by a message that waits for another screen", async () => {
  const goBack = vi.fn();
  Common.setAlert({ alert: "Wysłano", whenFocused: "ForgotPassword" });
  await Common.closeAlertOrExecute(goBack);
  expect(goBack).toHaveBeenCalledOnce();
  expect(shown()).toBe("Wysłano");
});

test("an action may raise the next message", async () => {
  Common.setAlert({ alert: "1", onAlertClose: () => Common.setAlert({ alert: "2" }) });
  await press("onClose");
  expect(shown()).toBe("2");
});

test("messages wait until a question is answered", async () => {
  const answer = confirm("Błąd", "Spróbować ponownie?");
  Common.setAlert({ alert: "Błąd wczytywania" });
  expect(shown()).toBe("Spróbować ponownie?");
  await press("onConfirm");
  expect(await answer).toBe(true);
  await vi.runAllTimersAsync();
  expect(shown()).toBe("Błąd wczytywania");
});

test.each<[how: string, end: () => unknown, answer: boolean]>([
  ["confirmed", () => press("onConfirm"), true],
  ["closed", () => press("onClose"), false],
  ["closed by the back button", () => Common.closeAlertOrExecute(() => {}), false],
  ["replaced by another question", () => Common.setAlert({ question: "Wyjść?" }), false],
  ["replaced by the no-network message", () => alerts.showForced({ alert: "Brak sieci" }), false],
])("a question that is %s settles, and so does the same question asked twice", async (_how, end, answer) => {
  const both = Promise.all([confirm("Błąd", "Ponowić?"), confirm("Błąd", "Ponowić?")]);
  await end();
  expect(await both).toEqual([answer, answer]);
});

test("a question on a screen that isn't in front holds nobody up", async () => {
  const hidden = confirm("", "Ponowić?", "Weather");
  const seen = confirm("", "Ponowić?", "Main");
  expect(await hidden).toBe(false);
  await press("onConfirm");
  expect(await seen).toBe(true);
});

test("while there is no network, nothing else is shown or waited for", async () => {
  alerts.showForced({ alert: "Brak sieci", alertDoNotClose: true });
  expect(await confirm("", "Ponowić?")).toBe(false);
  Common.setAlert({ alert: "Błąd" });
  await press("onClose");
  expect(shown()).toBe("Brak sieci");
  alerts.withdrawForced();
  Common.setAlert({ alert: "Błąd" } satisfies AlertRequest);
  expect(shown()).toBe("Błąd");
});
