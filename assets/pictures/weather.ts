// Made by `npm run pictures` from artwork/table.ts.
import type { ImageSourcePropType } from "react-native";

/** Each is looked up when it is first drawn: a start needs few of them. */
const files = {
  // A getter runs on each read of its property, so building this object loads no picture. Listing
  // the names with Object.keys is equally cheap, but Object.values, Object.entries or a spread
  // reads each property and so runs all the requires at once. The getter stores nothing itself; a
  // repeated read relies on require returning the module it has already loaded.
  get "weather/jacket"() {
    // The path has to be a literal, because the React Native bundler finds images by reading
    // require calls at build time. A path put together from the key at run time would not be
    // resolved. Each listed image therefore goes into the bundle, drawn or not; only its lookup
    // waits.
    return require("./weather/jacket.png");
  },
  get "weather/umbrella"() {
    return require("./weather/umbrella.png");
  },
  get "weather/sunrise"() {
    return require("./weather/sunrise.png");
  },
  get "weather/sunset"() {
    return require("./weather/sunset.png");
  },
  get "weather/rain"() {
    return require("./weather/rain.png");
  },
  // A key is the image's path without the leading "./" and the ".png" ending, so "air/quality"
  // gives "./air/quality.png". Renaming one side alone breaks that match.
  get "air/quality"() {
    return require("./air/quality.png");
  },
  get "air/carriage"() {
    return require("./air/carriage.png");
  },
  get "air/rover"() {
    return require("./air/rover.png");
  },
  get "air/run"() {
    return require("./air/run.png");
  },
  get "air/unadvised"() {
    return require("./air/unadvised.png");
  },
  // The numbered pictures run from 1 to 20 without zero padding. A name built as "bathing/" plus 7
  // finds "bathing/7", while "bathing/07", "bathing/0" and "bathing/21" have no entry and read as
  // undefined.
  get "bathing/1"() {
    return require("./bathing/1.png");
  },
  get "bathing/2"() {
    return require("./bathing/2.png");
  },
  get "bathing/3"() {
    return require("./bathing/3.png");
  },
  get "bathing/4"() {
    return require("./bathing/4.png");
  },
  get "bathing/5"() {
    return require("./bathing/5.png");
  },
  get "bathing/6"() {
    return require("./bathing/6.png");
  },
  get "bathing/7"() {
    return require("./bathing/7.png");
  },
  get "bathing/8"() {
    return require("./bathing/8.png");
  },
  get "bathing/9"() {
    return require("./bathing/9.png");
  },
  get "bathing/10"() {
    return require("./bathing/10.png");
  },
  get "bathing/11"() {
    return require("./bathing/11.png");
  },
  get "bathing/12"() {
    return require("./bathing/12.png");
  },
  get "bathing/13"() {
    return require("./bathing/13.png");
  },
  get "bathing/14"() {
    return require("./bathing/14.png");
  },
  get "bathing/15"() {
    return require("./bathing/15.png");
  },
  get "bathing/16"() {
    return require("./bathing/16.png");
  },
  get "bathing/17"() {
    return require("./bathing/17.png");
  },
  get "bathing/18"() {
    return require("./bathing/18.png");
  },
  get "bathing/19"() {
    return require("./bathing/19.png");
  },
  get "bathing/20"() {
    return require("./bathing/20.png");
  },
  get "bathing/good"() {
    return require("./bathing/good.png");
  },
  get "bathing/bad"() {
    return require("./bathing/bad.png");
  },
  // These class keys run from 1 to 4 and are separate from the plain numbers: "bathing/class-2"
  // and "bathing/2" are different images.
  get "bathing/class-1"() {
    return require("./bathing/class-1.png");
  },
  get "bathing/class-2"() {
    return require("./bathing/class-2.png");
  },
  get "bathing/class-3"() {
    return require("./bathing/class-3.png");
  },
  get "bathing/class-4"() {
    return require("./bathing/class-4.png");
  },
  // Landscape names join season, day or night, and conditions with hyphens. Winter is the only
  // season here, so a name built with another one finds nothing.
  get "landscape/winter-day-clear"() {
    return require("./landscape/winter-day-clear.png");
  },
  get "landscape/winter-day-clouds"() {
    return require("./landscape/winter-day-clouds.png");
  },
  get "landscape/winter-day-overcast"() {
    return require("./landscape/winter-day-overcast.png");
  },
  get "landscape/winter-day-snow"() {
    return require("./landscape/winter-day-snow.png");
  },
  get "landscape/winter-day-heavy-snow"() {
    return require("./landscape/winter-day-heavy-snow.png");
  },
  get "landscape/winter-day-mist"() {
    return require("./landscape/winter-day-mist.png");
  },
  get "landscape/winter-day-storm"() {
    return require("./landscape/winter-day-storm.png");
  },
  get "landscape/winter-day-storm-snow"() {
    return require("./landscape/winter-day-storm-snow.png");
  },
  get "landscape/winter-day-sleet"() {
    return require("./landscape/winter-day-sleet.png");
  },
  get "landscape/winter-day-rain"() {
    return require("./landscape/winter-day-rain.png");
  },
  get "landscape/winter-day-gale"() {
    return require("./landscape/winter-day-gale.png");
  },
  get "landscape/winter-day-hail-snow"() {
    return require("./landscape/winter-day-hail-snow.png");
  },
  // Each of the day conditions above has a night picture too, so replacing "day" with "night" in a
  // listed name always finds an entry.
  get "landscape/winter-night-clear"() {
    return require("./landscape/winter-night-clear.png");
  },
  get "landscape/winter-night-clouds"() {
    return require("./landscape/winter-night-clouds.png");
  },
  get "landscape/winter-night-overcast"() {
    return require("./landscape/winter-night-overcast.png");
  },
  get "landscape/winter-night-snow"() {
    return require("./landscape/winter-night-snow.png");
  },
  get "landscape/winter-night-heavy-snow"() {
    return require("./landscape/winter-night-heavy-snow.png");
  },
  get "landscape/winter-night-mist"() {
    return require("./landscape/winter-night-mist.png");
  },
  get "landscape/winter-night-storm"() {
    return require("./landscape/winter-night-storm.png");
  },
  get "landscape/winter-night-storm-snow"() {
    return require("./landscape/winter-night-storm-snow.png");
  },
  get "landscape/winter-night-sleet"() {
    return require("./landscape/winter-night-sleet.png");
  },
  get "landscape/winter-night-rain"() {
    return require("./landscape/winter-night-rain.png");
  },
  get "landscape/winter-night-gale"() {
    return require("./landscape/winter-night-gale.png");
  },
  get "landscape/winter-night-hail-snow"() {
    return require("./landscape/winter-night-hail-snow.png");
  },
  // From here on the pictures exist for night only. Going from night to day fails for aurora,
  // gale-snow and hail: "landscape/winter-day-aurora" is not a key.
  get "landscape/winter-night-aurora"() {
    return require("./landscape/winter-night-aurora.png");
  },
  get "landscape/winter-night-gale-snow"() {
    return require("./landscape/winter-night-gale-snow.png");
  },
  get "landscape/winter-night-hail"() {
    return require("./landscape/winter-night-hail.png");
  },
};

/**
 * The union of names comes from the object's keys, so adding or removing a getter changes it with
 * no second list to maintain. It is worked out by the compiler alone and runs no getter.
 */
export type PictureName = keyof typeof files;

/**
 * This is the same object under a wider type, not a copy, so the getters stay lazy. The
 * PictureName half keeps the known names visible to the compiler, and the string half lets callers
 * index with a name built at run time. Such a name is not checked against the list, and one that
 * isn't there reads as undefined.
 */
export const pictures: Record<PictureName, ImageSourcePropType> & Record<string, ImageSourcePropType> = files;
