// Runs the app in the browser with the stand-in city, both with hot reload.
import { spawn } from "node:child_process";
import { createServer } from "node:net";
import { fail, installPackages } from "./install.mjs";

installPackages();

/** Takes the port, and gives the server that holds it; nothing if the port is taken. */
const hold = (port) =>
  new Promise((done) => {
    const server = createServer();
    server.once("error", () => done(undefined));
    server.listen(port, () => done(server));
  });

/**
 * Chooses a free port. A server takes its port seconds later, and a second start would choose the same one. So each
 * choice is also marked by a second port, which is held to the end.
 */
const MARK = 10_000;

async function freePort(from) {
  for (let port = from; port < from + 100; port++) {
    const mark = await hold(port + MARK);
    const server = mark && (await hold(port));
    if (server) return new Promise((done) => server.close(() => done(port)));
    mark?.close();
  }
  fail(`No port between ${from} and ${from + 99} is free.`);
}

const city = await freePort(8090);
const app = await freePort(8081);
const children = [];

function run(name, command, args, env) {
  // With CI set, the bundler wouldn't watch files.
  const { CI, ...inherited } = process.env;
  const child = spawn(command, args, { env: { ...inherited, ...env }, stdio: ["ignore", "pipe", "pipe"] });
  child.stdout.on("data", (data) => show(data));
  child.stderr.on("data", (data) => show(data));
  child.on("exit", (code) => end(code, `${name} has stopped.`));
  children.push(child);
}

/** Lines to hide: the servers' own addresses, a warning about an unused library, and the libraries' part of a stack. */
const NOISE = /https?:\/\/localhost|Expo Router|^\s+at .*(node_modules\/|\(node:)/;

function show(data) {
  for (const line of String(data).split("\n")) if (line.trim() && !NOISE.test(line)) console.log(line);
}

let ending = false;
function end(code, reason) {
  if (ending) return;
  ending = true;
  for (const child of children) child.kill();
  if (code) fail(reason);
  process.exit(0);
}
for (const signal of ["SIGINT", "SIGTERM", "SIGHUP"]) process.on(signal, () => end(0));
// If npm is killed, this process gets no signal.
const npm = process.ppid;
setInterval(() => process.ppid !== npm && end(0), 1000);

async function answers(url) {
  for (;;) {
    try {
      if ((await fetch(url)).ok) return;
    } catch {
      // The server isn't ready yet.
    }
    await new Promise((done) => setTimeout(done, 200));
  }
}

run("The stand-in city", "node_modules/.bin/tsx", ["watch", "--clear-screen=false", "city/main.ts"], {
  PORT: city,
});
run("The app's bundler", "node_modules/.bin/expo", ["start", "--port", app], {
  API_PORT: city,
  EXPO_OFFLINE: "1",
  EXPO_NO_TELEMETRY: "1",
  // Otherwise each start downloads a debugger for phones.
  EXPO_UNSTABLE_HEADLESS: "1",
});
await Promise.all([answers(`http://localhost:${city}/_city`), answers(`http://localhost:${app}/status`)]);
console.log(`\nThe app is at http://localhost:${app}\nThe city is at http://localhost:${app}/_city\n`);
