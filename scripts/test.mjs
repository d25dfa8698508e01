// Runs all checks, in parallel where possible. The browser and phone tests need a build first.
import { spawn } from "node:child_process";
import { fail, installPackages } from "./install.mjs";

installPackages();

const env = { ...process.env, CI: "1", EXPO_OFFLINE: "1", EXPO_NO_TELEMETRY: "1" };
const running = new Set();

function check(name, command) {
  const started = Date.now();
  const child = spawn("npx", command.split(" "), { env, stdio: ["ignore", "pipe", "pipe"], detached: true });
  running.add(child);
  let output = "";
  for (const stream of [child.stdout, child.stderr]) stream.on("data", (data) => (output += data));
  return new Promise((done) =>
    child.on("exit", (code) => {
      running.delete(child);
      const seconds = Math.round((Date.now() - started) / 1000);
      if (code === 0) {
        console.log(`✓ ${name} (${seconds} s)`);
        return done();
      }
      stopAll();
      fail(`${output}\n✗ ${name} failed after ${seconds} s.`);
    }),
  );
}

function stopAll() {
  for (const { pid } of running) process.kill(-pid);
}
for (const signal of ["SIGINT", "SIGTERM", "SIGHUP"])
  process.on(signal, () => {
    stopAll();
    process.exit(1);
  });

await Promise.all([
  check("A browser is there", "tsx scripts/browser.ts"),
  check("Lint", "biome check --error-on-warnings"),
  check("Types for the browser", "tsc -p ."),
  check("Types for the phone", "tsc -p tsconfig.android.json"),
  check("Unit tests", "vitest run"),
  check("Web build", "expo export -p web"),
  check("Android bundle", "expo export -p android --output-dir dist-android --dev --no-minify --no-bytecode"),
  check("Native project", "tsx scripts/native-project.ts"),
]);
await check("Tests in a browser and on the phone", "playwright test");
