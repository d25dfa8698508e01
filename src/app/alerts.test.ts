import { beforeEach, expect, test, vi } from "vitest";
import { Common } from "@/common";
import { confirm } from "@/services/confirm";
import { coverStack, setClosed, setOpen } from "@/ui/screen/in-front";
import { Alerts } from "./alerts";
import { Shell } from "./shell";

const main = { name: "Main" };
const weather = { name: "Weather" };
const lock = { name: "PinLock", lock: true };

let shell: Shell;
let alerts: Alerts;

const shown = () => {
  const { balloon } = shell.state;
  return balloon && (balloon.question || balloon.alert);
};
const press = async (button: "onClose" | "onConfirm") => {
  alerts[button]();
  await vi.advanceTimersByTimeAsync(65);
};

beforeEach(() => {
  vi.useFakeTimers();
  shell = new Shell();
  shell.setState({ ready: true });
  alerts = new Alerts(shell);
  alerts.install();
  coverStack("lock", false);
  setClosed(lock);
  setOpen(main, true);
  setOpen(weather, false);
});

test("a message never runs the action of an earlier one", async () => {
  const leave = vi.fn();
  const ends = [
    () => press("onClose"),
    () => Common.closeAlertOrExecute(() => {}),
    () => Common.setAlert({ alert: "Zapisano" }),
  ];
  for (const end of ends) {
    Common.setAlert({ alert: "Nic się nie wczytało", onAlertClose: leave, whenFocused: "Main" });
    await end();
    leave.mockClear();
    Common.setAlert({ alert: "Wylogowano" });
    await press("onClose");
    expect(leave).not.toHaveBeenCalled();
  }
});

test("an action may raise the next message", async () => {
  Common.setAlert({ alert: "1", onAlertClose: () => Common.setAlert({ alert: "2" }) });
  await press("onClose");
  expect(shown()).toBe("2");
});

test.each([
  ["the result of a request", false],
  ["a message of the app itself", "forced"],
] as const)("%s is read before the next message comes", async (_what, whenFocused) => {
  Common.setAlert({ alert: "Zapisano", whenFocused });
  Common.setAlert({ alert: "Nic się nie wczytało", whenFocused: "Main" });
  expect(shown()).toBe("Zapisano");
  await press("onClose");
  expect(shown()).toBe("Nic się nie wczytało");
});

test("a message that the user has silenced removes no other one, and its action runs at once", async () => {
  const goOn = vi.fn();
  Common.mustNotShowBalloonCache = { location: "true" };
  Common.setAlert({ alert: "Zajęte", whenFocused: "Main" });
  const tagged = { whenFocused: "Main", alertTag: "location", alertDoNotShowAgain: true };
  Common.setAlert({ ...tagged, alert: "Lokalizacja wyłączona", onAlertClose: goOn });
  await vi.waitFor(() => expect(goOn).toHaveBeenCalledOnce());
  expect(shown()).toBe("Zajęte");
  await press("onClose");
  expect(shown()).toBe(false);
});

test("messages wait until a question is answered", async () => {
  const answer = confirm("Błąd", "Spróbować ponownie?");
  Common.setAlert({ alert: "Błąd wczytywania" });
  expect(shown()).toBe("Spróbować ponownie?");
  await press("onConfirm");
  expect(await answer).toBe(true);
  expect(shown()).toBe("Błąd wczytywania");
});

test.each<[how: string, end: () => unknown, answer: boolean]>([
  ["confirmed", () => press("onConfirm"), true],
  ["closed", () => press("onClose"), false],
  ["closed by the back button", () => Common.closeAlertOrExecute(() => {}), false],
  ["replaced by a message", () => Common.setAlert({ alert: "Błąd", question: false }), false],
])("a question that is %s settles, and so does the same question asked twice", async (_how, end, answer) => {
  const both = Promise.all([confirm("Błąd", "Ponowić?"), confirm("Błąd", "Ponowić?")]);
  await end();
  expect(await both).toEqual([answer, answer]);
});

test("one question doesn't answer another: they are asked in turn, each once", async () => {
  const questions = ["Ponowić?", "Zaktualizować?", "Wyjść?", "Zaktualizować?"];
  const answers = Promise.all(questions.map((question) => confirm("", question)));
  for (const [question, button] of [
    ["Ponowić?", "onClose"],
    ["Zaktualizować?", "onConfirm"],
    ["Wyjść?", "onClose"],
  ] as const) {
    expect(shown()).toBe(question);
    await press(button);
  }
  expect(await answers).toEqual([false, true, false, true]);
  expect(shown()).toBe(false);
});

test("a message of a screen waits until the screen is in front, and ends with it", async () => {
  const goBack = vi.fn();
  const answer = confirm("", "Ponowić?", "Weather");
  await Common.closeAlertOrExecute(goBack);
  expect(goBack).toHaveBeenCalledOnce();
  Common.setAlert({ alert: "Zapisano", whenFocused: "Main" });
  expect(shown()).toBe("Zapisano");
  setOpen(main, false);
  setOpen(weather, true);
  expect(shown()).toBe("Ponowić?");
  setClosed(weather);
  expect(await answer).toBe(false);
  expect(shown()).toBe(false);
  // A late message of a closed screen doesn't show.
  Common.setAlert({ alert: "Nie wczytano", whenFocused: "Weather" });
  expect(shown()).toBe(false);
});

test("messages and questions outlast a gap in the network", async () => {
  const question = confirm("", "Usunąć?", "Main");
  alerts.showNoNetwork({ alert: "Brak sieci", alertDoNotClose: true });
  Common.setAlert({ alert: "Błąd" });
  await press("onClose");
  expect(shown()).toBe("Brak sieci");
  alerts.withdrawNoNetwork();
  expect(shown()).toBe("Usunąć?");
  await press("onConfirm");
  expect(await question).toBe(true);
  expect(shown()).toBe("Błąd");
});

test("over the lock only its own messages and those marked as forced show", async () => {
  const question = confirm("", "Usunąć?", "Main");
  coverStack("lock", true);
  setOpen(lock, true);
  expect(shown()).toBe(false);
  Common.setAlert({ alert: "Wysłano" });
  Common.setAlert({ alert: "Złe hasło", whenFocused: "PinLock" });
  expect(shown()).toBe("Złe hasło");
  const retry = confirm("", "Ponowić?", "forced");
  expect(shown()).toBe("Ponowić?");
  await press("onConfirm");
  expect(await retry).toBe(true);
  expect(shown()).toBe(false);
  coverStack("lock", false);
  expect(shown()).toBe("Usunąć?");
  await press("onConfirm");
  expect(await question).toBe(true);
  expect(shown()).toBe("Wysłano");
});

test("a message behind the lock waits for its user, and doesn't show to the next one", async () => {
  Common.user_id = "1";
  coverStack("lock", true);
  Common.setAlert({ alert: "Numer rezerwacji: M101" });
  Common.user_id = undefined;
  coverStack("lock", false);
  expect(shown()).toBe(false);
  Common.setAlert({ alert: "Wylogowano" });
  expect(shown()).toBe("Wylogowano");
  await press("onClose");
  expect(shown()).toBe(false);
  Common.user_id = "1";
  setOpen(main, true);
  expect(shown()).toBe("Numer rezerwacji: M101");
});
