const { request } = require("node:http");
const { resolve } = require("node:path");
const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);
const api = Number(process.env.API_PORT ?? 8090);

/** Half of the first page are texts: a letter with an accent as it is takes less room than its escape. */
config.transformer.minifierConfig.output.ascii_only = false;

/** A module runs when something of it is first used: a third of those that a start loads wait for later. */
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...request) => {
  const options = await getTransformOptions(...request);
  return { ...options, transform: { ...options.transform, inlineRequires: true } };
};

/**
 * Exports are plain values, not getters: less code, which runs faster. So a variable must not change after it was
 * exported.
 */
process.env.EXPO_UNSTABLE_LIVE_BINDINGS = "false";

/** In development the page comes from Metro: /api and /tiles go on to the stand-in city. */
config.server.enhanceMiddleware = (metro) => (req, res, next) => {
  if (!/^\/(api|environment|nominatim|register|tiles|www|_city)(\/|\?|$)/.test(req.url))
    return metro(req, res, next);
  const on = request(
    { host: "127.0.0.1", port: api, path: req.url, method: req.method, headers: req.headers },
    (r) => {
      res.writeHead(r.statusCode, r.headers);
      r.pipe(res);
    },
  );
  on.on("error", () => res.writeHead(502).end("The stand-in city doesn't answer."));
  req.pipe(on);
};

/** `npm run speed` builds an empty page too, to compare with. */
const { APP_ROOT } = process.env;
const replaced = {
  ramda: resolve(__dirname, "scripts/ramda.cjs"),
  ...(APP_ROOT && { "@/app/root": resolve(APP_ROOT) }),
};
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, replaced[name] ?? name, platform);

module.exports = config;
