// Prints how much work a phone's processor has until the dashboard and each screen can be seen, also as a multiple of an
// empty app's start. It has to run in an interpreter, as the app does on Android: `npm run speed` does that. Only this
// process's own time counts, so other programs hardly matter.
import "../e2e/clock";
import { Display } from "./display";
import { type Owner, Phone } from "./phone";

const RUNS = 4;
const SHOWN = 25;
/** Milliseconds of the phone's time, which stands still while it works. Later, lists go on with what is out of sight. */
const IN_SIGHT = 99;

// An interpreter has none, and Node's requests need it to be sent. Here they go to the city without a network.
globalThis.WebAssembly ??= { compile: () => new Promise(() => {}) } as never;
const { City } = await import("../city/city");
const { linked } = await import("../e2e/school");
const { records } = await import("./records");

// Each run is at the same time, so that it asks for the same and gets the answers of the first one.
const noon = Date.now();
Date.now = () => noon;
const city = await City.open();
const answers = new Map<string, object>();
globalThis.fetch = (async (url: string, { method, headers, body }: RequestInit) => {
  const key = `${method} ${url} ${body}`;
  if (!answers.has(key)) {
    const came = await city.app.fetch(new Request(url, { method, headers, body }));
    const bytes = await came.arrayBuffer();
    const answer = { status: came.status, headers: [...came.headers], arrayBuffer: async () => bytes };
    answers.set(key, { ...answer, clone: () => answer });
  }
  return answers.get(key);
}) as typeof fetch;

/** The milliseconds that this process has worked for the app. */
function work() {
  const { user, system } = process.cpuUsage();
  return (user + system) / 1000 - aside;
}
let aside = 0;
/** What Android does beside the app doesn't count, nor do the checks of the views. */
function putAside<Value>(act: () => Value): Value {
  const before = work();
  const value = act();
  aside += work() - before;
  return value;
}
const { decode } = TextDecoder.prototype;
TextDecoder.prototype.decode = function (bytes) {
  return putAside(() => decode.call(this, bytes));
};

/** The views in sight, and when the last of them came. */
let [inSight, stoodAt] = ["", 0];
const { examineAll } = Display.prototype;
Display.prototype.examineAll = function (views) {
  const now = work();
  const before = inSight;
  putAside(() => {
    examineAll.call(this, views);
    inSight = `${this.inSight.map(({ tag }) => tag)}`;
  });
  if (inSight !== before) stoodAt = now;
};

/** The least work of all runs, by what was done: other programs only ever make it more. */
const least = new Map<string, number>();
async function measure(name: string, act: () => unknown) {
  gc?.({ type: "minor" });
  const before = work();
  await act();
  least.set(name, Math.min(stoodAt - before, least.get(name) ?? Number.POSITIVE_INFINITY));
}

async function start(name: string, build: string, owner?: Owner) {
  process.env.PHONE_BUILD = build;
  gc?.();
  let phone: Phone | undefined;
  await measure(name, async () => {
    phone = new Phone(city, owner);
    await phone.wait(IN_SIGHT);
  });
  await phone?.wait(1000);
  return phone as Phone;
}

const environment = { CITY_MAPS_KEY: "key", CITY_REGISTER: `${city.url}/register` };
let owner: Owner = { as: "anna@morvik.example", secure: linked(city, "Maja"), environment };
for (let run = 0; run < RUNS; run++) {
  await start("an empty app", "dist-release-empty");
  const phone = await start("the start", "dist-release", owner);
  const { navigation, stackItems } = await phone.started();
  await measure("the menu", () => phone.press("Menu"));
  await phone.back();
  await phone.open("StudentLibrusListFamily");
  await phone.press("Maja Wilk");
  await phone.press("Rodzic");
  for (const [route] of stackItems.filter(([name]) => name !== "Main" && name !== "Test"))
    for (const [index, record] of [records[route]?.(city)].flat().entries()) {
      await phone.open("Main");
      await measure(index ? `${route} ${index}` : route, () => {
        navigation?.navigate(...([route, record] as never));
        return phone.wait(IN_SIGHT);
      });
    }
  // From the second run on, the app has been used before.
  owner = { environment, plain: phone.plain, secure: { ...phone.secure, PIN: "", BIO: "" } };
}

const rows = [...least].sort(([, one], [, other]) => other - one);
const empty = least.get("an empty app") ?? 1;
for (const [name, time] of rows.slice(0, SHOWN))
  console.log(`${time.toFixed().padStart(5)} ms ${(time / empty).toFixed(1).padStart(6)} ×   ${name}`);
process.exit();
