import { defineConfig, type Plugin } from "vitest/config";

const extensions = ["tsx", "ts", "mjs", "js", "jsx", "json"].flatMap((e) => [`.web.${e}`, `.${e}`]);

/** Metro bundles pictures and fonts. A test needs no more of them than their names. */
const assets: Plugin = {
  name: "assets",
  transform: (code) => code.replace(/require\((["'][^"']+\.(?:png|ttf)["'])\)/g, "$1"),
};

/** Tests run against the browser's twins. */
const asInTheBrowser = {
  define: { __DEV__: "true", "process.env.EXPO_OS": '"web"' },
  resolve: {
    extensions,
    mainFields: ["browser", "module", "main"],
    alias: [{ find: /^react-native$/, replacement: "react-native-web" }],
  },
};
const server = { deps: { inline: [/react-native|react-navigation|expo|gorhom|native-html/] } };

export default defineConfig({
  plugins: [assets],
  resolve: { tsconfigPaths: true },
  test: {
    // Building the made-up city takes a while on a busy machine.
    testTimeout: 30_000,
    projects: [
      {
        extends: true,
        ...asInTheBrowser,
        test: {
          name: "pure",
          include: ["src/**/*.test.ts", "city/**/*.test.ts"],
          setupFiles: ["scripts/setup-pure.ts"],
          server,
        },
      },
      {
        extends: true,
        ...asInTheBrowser,
        test: {
          name: "ui",
          include: ["src/**/*.test.tsx"],
          environment: "jsdom",
          setupFiles: ["scripts/setup-ui.ts"],
          server,
        },
      },
    ],
  },
});
