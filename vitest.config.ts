import { defineConfig, type Plugin } from "vitest/config";

/** Metro bundles pictures and fonts. A test needs no more of them than their names. */
const assets: Plugin = {
  name: "assets",
  transform: (code) => code.replace(/require\((["'][^"']+\.(?:png|ttf)["'])\)/g, "$1"),
};

/** For logic, which runs here against the browser's twins. What a person does is tried in a browser: see e2e/. */
export default defineConfig({
  plugins: [assets],
  define: { __DEV__: "true", "process.env.EXPO_OS": '"web"' },
  resolve: {
    tsconfigPaths: true,
    extensions: ["tsx", "ts", "mjs", "js", "jsx", "json"].flatMap((e) => [`.web.${e}`, `.${e}`]),
    mainFields: ["browser", "module", "main"],
    alias: [{ find: /^react-native$/, replacement: "react-native-web" }],
  },
  test: {
    include: ["src/**/*.test.ts", "city/**/*.test.ts"],
    setupFiles: ["scripts/setup-tests.ts"],
    // Building the made-up city takes a while on a busy machine.
    testTimeout: 120_000,
    server: { deps: { inline: [/react-native|react-navigation|expo|native-html/] } },
  },
});
