import { spawnSync } from "node:child_process";
import { randomBytes } from "node:crypto";
import sharp from "sharp";
import { timeZone } from "@/common/districts";
import type { RouteName } from "@/services/routes";
import { test as base, expect } from "../e2e/city";
import { linked } from "../e2e/school";
import { bundle, countFunctions } from "./engine";
import { type Owner, Phone } from "./phone";
import { records } from "./records";

/** An error on the phone fails the test. */
const test = base.extend<{ start: (owner?: Owner) => Phone }>({
  start: async ({ city }, use) => {
    const phones: Phone[] = [];
    const report = (reason: unknown) => phones.at(-1)?.report(reason);
    process.on("unhandledRejection", report);
    await use((owner) => {
      const phone = new Phone(city, owner);
      phones.push(phone);
      return phone;
    });
    process.off("unhandledRejection", report);
    expect(phones.flatMap(({ faults }) => faults)).toEqual([]);
  },
});

const PERSON = "piotr@morvik.example";

/** What was being written when Android ended the app. */
const DRAFTS = "file:///files/drafts";

/** In milliseconds, also while the machine does much else. */
const ALL_ROUTES = 900_000;

const MENU = /^(Menu|Меню)$/;

const owners: Record<string, Owner> = {
  "a resident": { as: PERSON, environment: { CITY_MAPS_KEY: "key", CITY_ANALYTICS_KEY: "key" } },
  "a guest from Ukraine, by day": { secure: { "SETTINGS.lang": "ua", "SETTINGS.theme": "day" } },
};
for (const [name, owner] of Object.entries(owners))
  test(`every route opens for ${name}`, async ({ city, start }) => {
    test.setTimeout(ALL_ROUTES);
    const phone = start(owner);
    const { stackItems } = await phone.started();
    const traveller = owner.as ? await inAuckland(async () => start(owner)) : undefined;
    for (const [route] of stackItems)
      for (const record of [records[route]?.(city)].flat()) {
        const texts = await visit(phone, route, record);
        // Guests get messages about signing in.
        if (owner.as && phone.common.isAlert())
          phone.report(`A message comes up: ${phone.texts.slice(-4).join(" / ")}`);
        expect.soft(phone.faults.splice(0), `The route ${route}`).toEqual([]);
        const polish = [...texts].filter((text) => phone.translated.has(text));
        if (!owner.as) expect.soft(polish, `The route ${route} has these in Ukrainian`).toEqual([]);
        if (!traveller) continue;
        const elsewhere = await inAuckland(() => visit(traveller, route, record));
        expect.soft(elsewhere, `The route ${route} in Auckland`).toEqual(texts);
      }
    // These messages can be closed.
    await phone.open("Main");
  });

/** Opens a route, and a message and the menu over it: maps and fields must stay in the window. Gives the route's texts. */
async function visit(phone: Phone, route: RouteName, record?: object) {
  await phone.open(route, record);
  const { isAlert, setAlert } = phone.common;
  // A running clock is some seconds ahead.
  const texts = new Set(phone.texts.filter((text) => !/\d:\d\d:\d\d/.test(text)));
  if (isAlert()) return texts;
  setAlert({ alert: "Zapisano" });
  await phone.press("OK");
  if (phone.has(MENU)) {
    await phone.press(MENU);
    await phone.back();
  }
  return texts;
}

/** Half a day away from the city, a time that is read or shown by the phone's clock is a wrong one. */
async function inAuckland<Value>(act: () => Promise<Value>): Promise<Value> {
  process.env.TZ = "Pacific/Auckland";
  try {
    return await act();
  } finally {
    process.env.TZ = timeZone;
  }
}

test("screens that were left leave nothing in memory", async ({ city, start }) => {
  const phone = start({ as: PERSON });
  const routes: RouteName[] = [
    "About",
    "Animal",
    "Article",
    "Articles",
    "Cards",
    "CardsPartner",
    "Contact",
    "Event",
    "Events",
    "Favorites",
    "Fillings",
    "Pool",
    "Quiz",
    "Settings",
    "Weather",
  ];
  const counts: number[] = [];
  // The first two rounds also load code and answers, which stay.
  for (let round = 0; round < 3; round++) {
    for (const route of routes) {
      await phone.open(route, [records[route]?.(city)].flat()[0]);
      await phone.open("Main");
    }
    counts.push(await countFunctions());
  }
  expect(counts[2]).toBeLessThanOrEqual(Number(counts[1]));
});

async function signIn(phone: Phone) {
  await phone.open("Login");
  // The keyboard adds a space after a suggested word.
  await phone.type("Adres e-mail *", `${PERSON} `);
  await phone.type("Hasło *", "Latarnia7");
  await phone.press("LOGOWANIE");
}

test("a new user goes through the introduction, signs in, and goes back", async ({ start }) => {
  const phone = start({ secure: { ONBOARDED: "" } });
  for (let slide = 1; slide < 11; slide++) await phone.press("DALEJ");
  await phone.press("START!");
  await signIn(phone);
  expect(phone.secure.TOKEN).toBeTruthy();
  await phone.open("Contact");
  expect(phone.texts).toContain("Skontaktuj się z nami");
  await phone.back();
  expect(phone.texts).toContain("Co nowego?");
});

test("what closes leads the screen reader back to the control that has opened it", async ({ start }) => {
  const phone = start();
  await phone.open("Login");
  await phone.click("przypomnij hasło");
  expect(phone.ledTo).toBe("Przypomnij hasło");
  await phone.back();
  await phone.wait(2000);
  expect(phone.ledTo).toBe("przypomnij hasło");

  await phone.open("Agreements");
  await phone.click("Karta Mieszkańca");
  expect(phone.ledTo).toBe("Regulaminy");
  await phone.back();
  expect(phone.ledTo).toBe("Karta Mieszkańca");

  await phone.open("SubmitBugReport");
  await phone.click("PRZEŚLIJ ZGŁOSZENIE");
  await phone.click("OK");
  expect(phone.ledTo).toBe("PRZEŚLIJ ZGŁOSZENIE");
  // Nothing was pressed to open this one.
  phone.common.setAlert({ alert: "Zapisano" });
  await phone.wait(1000);
  await phone.click("OK");
  expect(phone.ledTo).toBe("Zgłoś problem lub sugestię");
});

test("the back button doesn't reach the screens under the lock", async ({ start }) => {
  const phone = start({ as: PERSON, secure: { PIN: "2468" } });
  await phone.open("Contact");
  await phone.back();
  expect(phone.common.navigation?.getState().routes.at(-1)?.name).toBe("Contact");
});

test("two thumbs open the lock, however fast they type", async ({ start }) => {
  const phone = start({ as: PERSON, secure: { PIN: "2468" } });
  await phone.press("2", "4");
  await phone.press("6", "8");
  expect(phone.common.isAppLocked).toBe(false);
  await phone.press("Menu");
  expect(phone.texts).toContain("Piotr Maj");
});

test("a finger also opens a lock that came while another app was in front", async ({ start }) => {
  const phone = start({ as: PERSON, secure: { BIO: "1" }, isElsewhere: true });
  await phone.until("The lock", () => phone.common.isAppLocked);
  await phone.wait(5000);
  phone.bringToFront();
  await phone.until("The open app", () => !phone.common.isAppLocked);
});

for (const late of [false, true])
  test(`the app goes on when Android makes its window anew${late ? " before it ends the old one" : ""}`, async ({
    start,
  }) => {
    const phone = start();
    await phone.open("Main");
    await phone.renewWindow(late);
    await phone.open("SubmitBugReport");
    expect(phone.common.isComponentFocused).toMatchObject({ SubmitBugReport: true });
    await phone.type("Opis", "Na mapie brakuje przystanku");
    phone.bringToFront(false);
    await phone.until("The stored report", () => phone.files.has(DRAFTS));
  });

test("a window that has gone asks the city for nothing", async ({ city, start }) => {
  const phone = start();
  await phone.open("Main");
  await phone.renewWindow();
  await signIn(phone);
  expect(city.received("/api/cards/person")).toHaveLength(1);
});

test("the notification that started the app opens once", async ({ start }) => {
  const phone = start({ touched: { type: "update" } });
  const opened = () => phone.common.navigation?.getState().routes.map(({ name }) => name);
  await phone.until("The notification's screen", () => opened()?.includes("UpdateCheck"));
  expect(opened(), "the dashboard wasn't in the way").toEqual(["Entry", "UpdateCheck"]);
  await phone.renewWindow();
  await phone.wait(2000);
  expect(opened()).toEqual(["Entry", "Main"]);
});

test("a slider takes what a screen reader sets", async ({ start }) => {
  const phone = start();
  await phone.open("Settings");
  await phone.slide("Rozmiar czcionki", 25);
  expect(phone.secure["SETTINGS.fontSize"]).toBe("25");
});

test("without permission for photos, a message says why none can be chosen", async ({ start }) => {
  const phone = start();
  await phone.open("SubmitBugReport");
  await phone.press("Wstaw zrzut ekranu/nagranie");
  expect(phone.texts).toContain("Nie wyraziłeś/aś zgody na dostęp aplikacji do zdjęć");
});

test("a parent sees all sections of the school register", async ({ city, start }) => {
  const phone = start({
    as: "anna@morvik.example",
    secure: linked(city, "Maja"),
    environment: { CITY_REGISTER: `${city.url}/register` },
  });
  await phone.open("StudentLibrusListFamily");
  await phone.press("Maja Wilk");
  await phone.press("Rodzic");
  expect(phone.texts).toContain("Najnowsze oceny");
  const sections: [RouteName, string][] = [
    ["StudentHomework", "Rozprawka"],
    ["StudentLectionPlan", "NAUCZYCIEL"],
    ["StudentAbsences", "E-usprawiedliwienia"],
    ["StudentTerminarz", "WYWIADÓWKA"],
    ["StudentPlannedLibrus", "Równania z dwiema niewiadomymi"],
    ["StudentAnnouncements", "Zdjęcia klasowe"],
    ["StudentWarnsLibrus", "Negatywna"],
    ["StudentProfileLibrus", "XII"],
    ["StudentScoresLibrus", "Informatyka"],
    ["StudentSpecialAchievementLibrus", "Wolontariat"],
    ["StudentExamResultLibrus", "OKE-4471/25"],
    ["StudentDocsLibrus", "Statut szkoły.pdf"],
    ["StudentMessages", "Konkurs recytatorski"],
  ];
  for (const [route, text] of sections) {
    // Screens below show some of the same texts.
    const count = () => phone.texts.filter((shown) => shown === text).length;
    const before = count();
    await phone.open(route);
    expect.soft(count(), `The route ${route}`).toBeGreaterThan(before);
  }
  const names: string[] = [];
  phone.common.setScreenName = (name) => names.push(name);
  for (const _ of ["opens", "closes"]) await phone.press("Wiadomości");
  expect(names, "the grid of sections").toEqual(["E-dziennik", "E-dziennik - Wiadomości"]);
  await phone.press("Konkurs recytatorski");
  await phone.press("Odpowiedz");
  expect(phone.texts).toContain("Wyślij wiadomość");
});

test("recordings of the session show nothing about a resident", async ({ city, start }) => {
  const phone = start({
    as: "anna@morvik.example",
    secure: linked(city, "Maja"),
    plain: { TransportCarsSearchHomeAddress: '{"address":"Bursztynowa 12","coords":{"lat":54,"lng":18}}' },
    environment: { CITY_ANALYTICS_KEY: "key", CITY_REGISTER: `${city.url}/register` },
  });
  const hers = /Wilk|\bMaja\b|Antoni|Zofia|84051232849|anna@morvik|600100200|Bursztynowa|GD 7214K/;
  let before: string[] = [];
  const look = (place: string) => {
    const found = (recording: boolean) => phone.written(recording).filter((text) => hers.test(text));
    expect.soft(found(true), place).toEqual([]);
    const all = found(false);
    expect.soft(all, `${place} has something to hide`).not.toEqual(before);
    before = all;
  };
  for (const route of ["CardsPersonEdit", "StudentLibrusListFamily", "Contact"] as const) {
    await phone.open(route);
    look(route);
  }
  for (const [time, mode] of ["card", "family", "ticket", "sunday"].entries()) {
    await phone.open("Cards", { mode, mode_set_time: time + 1 });
    look(`Cards ${mode}`);
  }
  await phone.open("CardSubmitPerson");
  for (const choice of ["kobieta", "Przyłącz istniejące konto", "DALEJ"]) await phone.press(choice);
  await phone.type("Adres e-mail *", "anna@morvik.example");
  look("An invitation");
  await phone.open("Reservation");
  const matter = [/sala obsługi/, "DALEJ", "Rejestracja pojazdów", "DALEJ", "Pierwsza rejestracja", "DALEJ"];
  for (const choice of ["DALEJ", "DALEJ", ...matter, "12", "08:45", "DALEJ", "DALEJ"])
    await phone.press(choice);
  expect(await phone.read("Imię i nazwisko *")).toBe("Anna Wilk");
  look("A booking");
  await phone.open("Transport");
  await phone.press("Live mapa");
  await phone.press("Planer podróży");
  expect(phone.texts).toContain("Bursztynowa 12");
  look("The planner");
  await phone.open("Children");
  await phone.press("Zofia");
  await phone.press("Obecności i opłaty");
  await phone.press(/^9 /);
  expect(phone.texts).toContain("Marek Wilk");
  look("Who fetched a child");
  await phone.press("Menu");
  look("The menu");
});

test("a page of the transport section is reported only under its own name", async ({ start }) => {
  const phone = start();
  await phone.open("Transport");
  const names: string[] = [];
  phone.common.setScreenName = (name) => names.push(name);
  await phone.press("Lista przystanków");
  names.length = 0;
  await phone.press("Agatowa / Sokola");
  await phone.press("Przejdź do przystanku");
  const opened = ["Stop Group Switch", "Stop on Map"].map(
    (name) => `Transport - Lista przystanków - ${name}`,
  );
  expect([...new Set(names)]).toEqual(opened);
});

test("a map keeps its markers while others come and go", async ({ start }) => {
  const phone = start({ environment: { CITY_MAPS_KEY: "key" } });
  await phone.open("FillingsMap");
  for (const button of ["Przybliżyć", "Przybliżyć", "Oddalić"]) await phone.press(button);
});

test("a travelled line on the map keeps its length, also after a visit to another screen", async ({
  start,
}) => {
  const phone = start({ environment: { CITY_MAPS_KEY: "key" } });
  await phone.open("Transport");
  await phone.press("Live mapa");
  // The vehicles move and turn meanwhile.
  await phone.wait(60_000);
  await phone.press(/^Linia /);
  await phone.press("Pokaż trasę");
  await phone.wait(300_000);
  await phone.open("Contact");
  await phone.back();
  await phone.wait(1000);
});

test("a report is still there after Android has ended the app in the background", async ({ start }) => {
  const TEXT = "Na mapie brakuje przystanku";
  const phone = start({ as: PERSON, pick: () => new Promise(() => {}) });
  await phone.open("SubmitBugReport");
  await phone.type("Opis", TEXT);
  await phone.press("Wstaw zrzut ekranu/nagranie");
  phone.bringToFront(false);
  const { secure, plain } = phone;
  const stored = await phone.until("The stored report", () => phone.files.get(DRAFTS));
  expect(`${JSON.stringify([secure, plain])}${Buffer.from(stored)}`).not.toContain("przystanku");

  const next = start({ secure: { ...secure } });
  next.files.set(DRAFTS, stored);
  // A form may hold documents.
  next.files.set("file:///cache/DocumentPicker/pit.pdf", new Uint8Array());
  await next.until("The lock", () => next.common.isAppLocked);
  for (const digit of secure.PIN ?? "") await next.press(digit);
  expect(await next.read("Opis")).toBe(TEXT);
  expect(next.secure["DRAFTS.key"]).toBeUndefined();
  expect([...next.files.keys()]).toEqual(["file:///cache/DocumentPicker/pit.pdf"]);
});

test("ten large photos of a tax proof are still there after Android has ended the app", async ({
  city,
  start,
}) => {
  const path = "file:///cache/picker/photo.jpg";
  const phone = start({ as: PERSON, pick: async () => ({ path, width: 1024, height: 1024 }) });
  phone.files.set(path, randomBytes(1_000_000));
  await phone.open("PITSubmit", records.PITSubmit?.(city));
  await phone.press("Przez internet");
  await phone.press("DALEJ");
  await phone.press("Dokumenty");
  for (let photo = 1; photo <= 10; photo++) {
    await phone.press("Zrób zdjęcie");
    await phone.until(`Photo ${photo}`, () => phone.texts.includes(`photo${photo}.jpg`));
  }
  phone.bringToFront(false);
  const stored = await phone.until("The stored proof", () => phone.files.get(DRAFTS));

  const next = start({ secure: { ...phone.secure } });
  next.files.set(DRAFTS, stored);
  await next.until("The lock", () => next.common.isAppLocked);
  for (const digit of phone.secure.PIN ?? "") await next.press(digit);
  expect(next.texts.filter((text) => /^photo\d+\.jpg$/.test(text))).toHaveLength(10);
});

test("the keyboard closes when its field goes", async ({ start }) => {
  const phone = start();
  await phone.open("Transport");
  await phone.press("Lista przystanków");
  await phone.type("Wyszukać", "Agatowa / Sokola");
  await phone.wait(1000);
  expect(phone.isTyping).toBe(true);
  await phone.press("Agatowa / Sokola");
  expect(phone.texts).toContain("Przejdź do przystanku");
  expect(phone.isTyping).toBe(false);

  await phone.back();
  await phone.type("Wyszukać", "Agat");
  await phone.press("Wróć");
  expect(phone.texts).toContain("Live mapa");
  expect(phone.isTyping).toBe(false);
});

test("the planner looks up the address when the keyboard closes, and keeps the picked day and hour", async ({
  city,
  start,
}) => {
  const phone = start({ moment: "2026-03-12T07:30" });
  await phone.open("Transport");
  await phone.press("Live mapa");
  await phone.press("Planer podróży");
  await phone.type("Dokąd jedziemy?", "Żeglarska 3");
  await phone.hideKeyboard();
  expect(city.received("/nominatim/search.php")).toHaveLength(1);
  await phone.press("Wyjazd teraz");
  expect(phone.texts).toContain("Wyjazd o 07:30 (12.03)");
});

test("a tap on a recent destination also takes the start that is still being typed", async ({ start }) => {
  const trip = { dstLocation: "3, Ulica Lipowa, Morvik", dstCoords: { lat: 54.625, lng: 17.04 } };
  const phone = start({ plain: { TransportCarsSearchHistory: JSON.stringify([trip]) } });
  await phone.open("Transport");
  await phone.press("Live mapa");
  await phone.press("Planer podróży");
  await phone.type("Aktualna lokalizacja", "Szkolna 5");
  await phone.press(/^3, Ulica Lipowa/);
  expect(phone.written().join()).toContain("5, Ulica Szkolna");
});

test("the first photo asks for the camera, and reaches the report", async ({ city, start }) => {
  const path = "file:///cache/picker/photo.jpg";
  const phone = start({ as: PERSON, pick: async () => ({ path, width: 64, height: 64 }) });
  const photo = await sharp({ create: { width: 64, height: 64, channels: 3, background: "#335577" } })
    .jpeg()
    .toBuffer();
  phone.files.set(path, photo);
  await phone.open("FillingsAdd");
  await phone.press("Latarnie");
  await phone.press(/^Uszkodzone latarnie/);
  await phone.press("DALEJ");
  await phone.type("Wpisz adres", "Bursztynowa 12");
  await phone.hideKeyboard();
  await phone.press(/^12, .*Bursztynowa/);
  await phone.press("DALEJ");
  await phone.press("Zrób zdjęcie");
  await phone.press("DALEJ");
  await phone.type("Opis zgłoszenia", "Latarnia nie świeci.");
  await phone.press(/^Zgadzam/);
  await phone.press("WYŚLIJ");
  const sent = city.reports.all.at(-1);
  expect(sent?.text).toBe("Latarnia nie świeci.");
  expect(city.uploads.get(`${sent?.thumbs[0]}`)).toEqual(photo);
});

test("a file reaches the city whole", async ({ city, start }) => {
  const phone = start({ as: PERSON });
  const { API } = await phone.started();
  phone.files.set("file:///pit.pdf", new Uint8Array(1000));
  city.faults.push({ path: "/api/pit", status: 200 });
  const files = [
    { uri: "file:///pit.pdf", mimeType: "application/pdf", name: "pit.pdf" },
    { uri: `data:image/png;base64,${btoa("a drawing")}`, mimeType: "image/png", name: "a.png" },
  ];
  await API.pit.submitRequest({ personId: 1, cardRequestId: 2, type: "online", files });
  expect(city.received("/api/pit/verification-requests")[0]?.body).toMatchObject({
    "files[0]": { name: "pit.pdf", size: 1000 },
    "files[1]": { name: "a.png", size: 9 },
  });
});

test("the start deletes the files of earlier runs, but none of this one", async ({ start }) => {
  const phone = start();
  const files = [
    "file:///cache/ExponentAsset-font.ttf",
    "file:///cache/picker/cut.jpg",
    "file:///files/kept.txt",
    "file:///sdcard/Android/data/org.example.morvik/files/Pictures/original.jpg",
  ];
  for (const file of files) phone.files.set(file, new Uint8Array());
  await phone.started();
  expect([...phone.files.keys()]).toEqual([files[0], files[2]]);
  phone.files.set("file:///cache/DocumentPicker/pit.pdf", new Uint8Array());
  await phone.renewWindow();
  expect(phone.files.size).toBe(3);
});

test("the phone's engine can compile the app's code", () => {
  const folder = { darwin: "osx-bin", win32: "win64-bin" }[process.platform as string] ?? "linux64-bin";
  const compiler = `node_modules/hermes-compiler/hermesc/${folder}/hermesc`;
  // The compiler replaces the file: as root even a device such as /dev/null.
  const compiled = test.info().outputPath("app.hbc");
  const { stderr } = spawnSync(compiler, ["-O0", "-w", "-emit-binary", "-out", compiled, bundle()]);
  expect(String(stderr)).toBe("");
});
