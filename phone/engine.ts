import { existsSync, readdirSync, readFileSync } from "node:fs";
import { Session } from "node:inspector/promises";
import { constants, createContext, runInContext, Script } from "node:vm";
import type { Clock } from "./clock";

/** The path of the built bundle. */
export function bundle() {
  const folder = `${process.env.PHONE_BUILD ?? "dist-android"}/_expo/static/js/android`;
  const [name] = existsSync(folder) ? readdirSync(folder).filter((file) => file.endsWith(".js")) : [];
  if (!name) throw new Error("There is no app to test yet: npm run build:android");
  return `${folder}/${name}`;
}
const code = () => readFileSync(bundle(), "utf8").replace(/\/\/# sourceURL=.*/, "");

/** The error with the names of the app's files. */
export function readable(error: unknown) {
  const lines = code().split("\n");
  // In the bundle, the name of a file follows its code.
  const fileAt = (start: number) => {
    for (let line = start; line < lines.length; line++) {
      const [, file] = /^\},\d+,\[.*\],"(.+)"\);$/.exec(lines[line] ?? "") ?? [];
      if (file) return file;
    }
  };
  return String((error as Error | undefined)?.stack ?? error)
    .replace(/app\.js:(\d+):\d+/g, (_, line) => `${fileAt(Number(line))}`)
    .split("\n")
    .filter((line, index) => index < 4 || !/^ +at /.test(line) || /[ (]src\//.test(line))
    .join("\n");
}

/** Removes what the phone's JavaScript engine lacks, and takes the time from `Clock`. */
const setUp = `(now) => {
  for (const name of ["PluralRules", "RelativeTimeFormat", "ListFormat", "DisplayNames", "Segmenter", "Locale"])
    delete Intl[name];
  const lacking = [
    [Array.prototype, "toSorted", "toReversed", "toSpliced", "with"],
    [Array, "fromAsync"],
    [Object, "groupBy"],
    [Map, "groupBy"],
    [Promise, "withResolvers", "try"],
    [Set.prototype, "union", "intersection", "difference", "symmetricDifference", "isSubsetOf", "isSupersetOf"],
  ];
  for (const [owner, ...names] of lacking) for (const name of names) delete owner[name];
  delete globalThis.Iterator;
  delete globalThis.WebAssembly;
  delete globalThis.SharedArrayBuffer;
  Date = class extends Date {
    constructor(...given) {
      super(...(given.length ? given : [now()]));
    }
    static now = now;
  };
  return globalThis;
}`;

const scripts = new Map<string, Script>();

/** Compiled once for all phones: a real one gets the app compiled. */
function compiled() {
  const path = bundle();
  const script = scripts.get(path) ?? new Script(code(), { filename: "app.js" });
  scripts.set(path, script);
  return script;
}

const APP = "the app that started last";

/**
 * How many functions the app's code holds, without those that nothing needs any more. Whatever a screen leaves behind,
 * such as a listener, has at least one.
 */
export async function countFunctions(): Promise<number> {
  const session = new Session();
  session.connect();
  const apps: number[] = [];
  session.on("Runtime.executionContextCreated", ({ params: { context } }) => {
    if (context.name === APP) apps.push(context.id);
  });
  await session.post("Runtime.enable");
  const { result: prototype } = await session.post("Runtime.evaluate", {
    expression: "Function.prototype",
    contextId: Math.max(...apps),
  });
  const { objects } = await session.post("Runtime.queryObjects", {
    prototypeObjectId: `${prototype.objectId}`,
  });
  const { result: count } = await session.post("Runtime.callFunctionOn", {
    objectId: objects.objectId,
    functionDeclaration: "function () { return this.length; }",
  });
  session.disconnect();
  return count.value;
}

type Run = (...given: unknown[]) => void;

/** Runs the app's code in a separate context with these global members. Gives its global object. */
export function runApp(clock: Clock, report: (fault: unknown) => void, members: object) {
  const context = createContext(constants.DONT_CONTEXTIFY, { name: APP });
  const now = () => clock.time;
  const global = runInContext(setUp, context)(now);
  const guarded = (run: Run, given: unknown[]) => () => {
    try {
      run(...given);
    } catch (error) {
      report(error);
    }
  };
  const after = (run: Run, delay?: number, ...given: unknown[]) => clock.start(guarded(run, given), delay);
  Object.assign(global, {
    global,
    window: global,
    setTimeout: after,
    setInterval: (run: Run, delay: number, ...given: unknown[]) =>
      clock.start(guarded(run, given), delay, delay),
    setImmediate: (run: Run, ...given: unknown[]) => after(run, 0, ...given),
    requestAnimationFrame: (run: Run) => after(() => run(now()), 16),
    clearTimeout: clock.stop,
    clearInterval: clock.stop,
    clearImmediate: clock.stop,
    cancelAnimationFrame: clock.stop,
    queueMicrotask,
    TextEncoder,
    atob,
    btoa,
    nativePerformanceNow: now,
    // React's developer tools would keep all that was ever drawn.
    __REACT_DEVTOOLS_GLOBAL_HOOK__: { isDisabled: true, on() {} },
    ...members,
  });
  guarded(() => compiled().runInContext(context), [])();
  return global;
}
