// Made by `npm run pictures` from artwork/table.ts.
import type { ImageSourcePropType } from "react-native";

/** Each is looked up when it is first drawn: a start needs few of them. */
const files = {
  // Reading the property runs the getter, so loading this module evaluates no picture. Metro wraps
  // an image in a small module whose export is the number of the registered asset. The first read
  // evaluates that module and later reads get the stored number back, so asking for the same name
  // in every render is cheap and gives an equal value.
  get "rental/1"() {
    return require("./rental/1.png");
  },
  // The path must stay a literal. Metro collects the require calls while it bundles, so a path
  // joined at run time from "rental/" and a number could not be resolved. That is why there is a
  // getter for each name and not one function that builds the path.
  get "rental/2"() {
    return require("./rental/2.png");
  },
  // The rental numbers do not run on: after 2 come 11, 24 and 111. "rental/3" has no entry and
  // reads as undefined, so a number has to be known here before a name is made from it.
  get "rental/11"() {
    return require("./rental/11.png");
  },
  get "rental/24"() {
    return require("./rental/24.png");
  },
  get "rental/111"() {
    return require("./rental/111.png");
  },
  // 2048 to 2052 form an unbroken run of five, with nothing on either side: "rental/2047" and
  // "rental/2053" both read as undefined.
  get "rental/2048"() {
    return require("./rental/2048.png");
  },
  // The getter delays the evaluation of the picture's module, not the search for its file. Metro
  // looks for the file while bundling, so deleting or renaming it breaks the build even if nothing
  // ever reads this name.
  get "rental/2049"() {
    return require("./rental/2049.png");
  },
  get "rental/2050"() {
    return require("./rental/2050.png");
  },
  get "rental/2051"() {
    return require("./rental/2051.png");
  },
  get "rental/2052"() {
    return require("./rental/2052.png");
  },
  // The same ten numbers come again with "-s" at the end. Each plain rental name has such a
  // partner, so adding "-s" to a name that exists, as from "rental/24" to "rental/24-s", finds a
  // picture. A number added in one form only would break that.
  get "rental/1-s"() {
    return require("./rental/1-s.png");
  },
  get "rental/2-s"() {
    return require("./rental/2-s.png");
  },
  get "rental/11-s"() {
    return require("./rental/11-s.png");
  },
  get "rental/24-s"() {
    return require("./rental/24-s.png");
  },
  get "rental/111-s"() {
    return require("./rental/111-s.png");
  },
  get "rental/2048-s"() {
    return require("./rental/2048-s.png");
  },
  get "rental/2049-s"() {
    return require("./rental/2049-s.png");
  },
  get "rental/2050-s"() {
    return require("./rental/2050-s.png");
  },
  get "rental/2051-s"() {
    return require("./rental/2051-s.png");
  },
  get "rental/2052-s"() {
    return require("./rental/2052-s.png");
  },
  // The station numbers start at 0 and have no gap, so a whole number from 0 to 30 can be put
  // straight into the name. It must be written without padding: 7 gives "station/7", while
  // "station/07" reads as undefined.
  get "station/0"() {
    return require("./station/0.png");
  },
  get "station/1"() {
    return require("./station/1.png");
  },
  get "station/2"() {
    return require("./station/2.png");
  },
  get "station/3"() {
    return require("./station/3.png");
  },
  get "station/4"() {
    return require("./station/4.png");
  },
  get "station/5"() {
    return require("./station/5.png");
  },
  get "station/6"() {
    return require("./station/6.png");
  },
  get "station/7"() {
    return require("./station/7.png");
  },
  get "station/8"() {
    return require("./station/8.png");
  },
  get "station/9"() {
    return require("./station/9.png");
  },
  get "station/10"() {
    return require("./station/10.png");
  },
  get "station/11"() {
    return require("./station/11.png");
  },
  get "station/12"() {
    return require("./station/12.png");
  },
  get "station/13"() {
    return require("./station/13.png");
  },
  get "station/14"() {
    return require("./station/14.png");
  },
  get "station/15"() {
    return require("./station/15.png");
  },
  get "station/16"() {
    return require("./station/16.png");
  },
  get "station/17"() {
    return require("./station/17.png");
  },
  get "station/18"() {
    return require("./station/18.png");
  },
  get "station/19"() {
    return require("./station/19.png");
  },
  get "station/20"() {
    return require("./station/20.png");
  },
  get "station/21"() {
    return require("./station/21.png");
  },
  get "station/22"() {
    return require("./station/22.png");
  },
  get "station/23"() {
    return require("./station/23.png");
  },
  get "station/24"() {
    return require("./station/24.png");
  },
  get "station/25"() {
    return require("./station/25.png");
  },
  get "station/26"() {
    return require("./station/26.png");
  },
  get "station/27"() {
    return require("./station/27.png");
  },
  get "station/28"() {
    return require("./station/28.png");
  },
  get "station/29"() {
    return require("./station/29.png");
  },
  // This is the top of the numbered run. 31 would make "station/31", which reads as undefined, so
  // a caller has to compare the number with 30 before building the name and choose another one,
  // such as "station/many", above it.
  get "station/30"() {
    return require("./station/30.png");
  },
  // This name stands outside the numbered run and has no partner: "station/s-c-s" reads as
  // undefined. Code that adds "-s" to station names must leave this one alone, and a test for
  // names ending in "-s" does not match it.
  get "station/s-c"() {
    return require("./station/s-c.png");
  },
  get "station/0-s"() {
    return require("./station/0-s.png");
  },
  get "station/1-s"() {
    return require("./station/1-s.png");
  },
  get "station/2-s"() {
    return require("./station/2-s.png");
  },
  get "station/3-s"() {
    return require("./station/3-s.png");
  },
  get "station/4-s"() {
    return require("./station/4-s.png");
  },
  get "station/5-s"() {
    return require("./station/5-s.png");
  },
  get "station/6-s"() {
    return require("./station/6-s.png");
  },
  get "station/7-s"() {
    return require("./station/7-s.png");
  },
  get "station/8-s"() {
    return require("./station/8-s.png");
  },
  get "station/9-s"() {
    return require("./station/9-s.png");
  },
  get "station/10-s"() {
    return require("./station/10-s.png");
  },
  get "station/11-s"() {
    return require("./station/11-s.png");
  },
  get "station/12-s"() {
    return require("./station/12-s.png");
  },
  get "station/13-s"() {
    return require("./station/13-s.png");
  },
  get "station/14-s"() {
    return require("./station/14-s.png");
  },
  get "station/15-s"() {
    return require("./station/15-s.png");
  },
  get "station/16-s"() {
    return require("./station/16-s.png");
  },
  get "station/17-s"() {
    return require("./station/17-s.png");
  },
  get "station/18-s"() {
    return require("./station/18-s.png");
  },
  get "station/19-s"() {
    return require("./station/19-s.png");
  },
  get "station/20-s"() {
    return require("./station/20-s.png");
  },
  get "station/21-s"() {
    return require("./station/21-s.png");
  },
  get "station/22-s"() {
    return require("./station/22-s.png");
  },
  get "station/23-s"() {
    return require("./station/23-s.png");
  },
  get "station/24-s"() {
    return require("./station/24-s.png");
  },
  get "station/25-s"() {
    return require("./station/25-s.png");
  },
  get "station/26-s"() {
    return require("./station/26-s.png");
  },
  get "station/27-s"() {
    return require("./station/27-s.png");
  },
  get "station/28-s"() {
    return require("./station/28-s.png");
  },
  get "station/29-s"() {
    return require("./station/29-s.png");
  },
  // The "-s" run stops at the same 30 as the plain one, so one upper bound serves both forms.
  // Lengthening only one of them would let a shared check pass a name that the other form lacks.
  get "station/30-s"() {
    return require("./station/30-s.png");
  },
  // This name has an "-s" partner just as the numbers do, so the suffix can be added last
  // whichever was chosen: 12 gives "station/12-s", and 31, once replaced by "many", gives
  // "station/many-s".
  get "station/many"() {
    return require("./station/many.png");
  },
  get "station/many-s"() {
    return require("./station/many-s.png");
  },
  // The operator numbers are the same ten as the rental ones, so a number found in one group is
  // found in the other. The "-s" forms are not repeated here: "operator/24-s" reads as undefined.
  get "operator/1"() {
    return require("./operator/1.png");
  },
  get "operator/2"() {
    return require("./operator/2.png");
  },
  get "operator/11"() {
    return require("./operator/11.png");
  },
  get "operator/24"() {
    return require("./operator/24.png");
  },
  get "operator/111"() {
    return require("./operator/111.png");
  },
  get "operator/2048"() {
    return require("./operator/2048.png");
  },
  get "operator/2049"() {
    return require("./operator/2049.png");
  },
  get "operator/2050"() {
    return require("./operator/2050.png");
  },
  get "operator/2051"() {
    return require("./operator/2051.png");
  },
  get "operator/2052"() {
    return require("./operator/2052.png");
  },
  // The one operator name without a number. Code that takes the part after the slash and converts
  // it to a number gets NaN for it.
  get "operator/empty"() {
    return require("./operator/empty.png");
  },
  // The leg names are plain lower-case words. A value from elsewhere can be joined to "leg/" only
  // if it is spelled exactly so: "leg/BUS" reads as undefined.
  get "leg/bus"() {
    return require("./leg/bus.png");
  },
  get "leg/tram"() {
    return require("./leg/tram.png");
  },
  get "leg/train"() {
    return require("./leg/train.png");
  },
  get "leg/walk"() {
    return require("./leg/walk.png");
  },
  get "leg/bicycle"() {
    return require("./leg/bicycle.png");
  },
  get "leg/car"() {
    return require("./leg/car.png");
  },
  // Unlike the other leg names this is not a way of travelling, so the "leg/" keys cannot serve
  // unfiltered as a list of travel modes.
  get "leg/finish"() {
    return require("./leg/finish.png");
  },
  // The digits are only part of a text key. Because of the slash, no key here counts as an array
  // index, so Object.keys gives the names in the order they are written, with no numeric sorting.
  get "vehicle/500"() {
    return require("./vehicle/500.png");
  },
  get "vehicle/mevo-bike"() {
    return require("./vehicle/mevo-bike.png");
  },
  get "vehicle/mevo-ebike"() {
    return require("./vehicle/mevo-ebike.png");
  },
  get "vehicle/quick"() {
    return require("./vehicle/quick.png");
  },
  get "vehicle/ecoshare"() {
    return require("./vehicle/ecoshare.png");
  },
  get "vehicle/dott"() {
    return require("./vehicle/dott.png");
  },
  get "vehicle/blinkee"() {
    return require("./vehicle/blinkee.png");
  },
  get "vehicle/tier"() {
    return require("./vehicle/tier.png");
  },
  get "vehicle/movano"() {
    return require("./vehicle/movano.png");
  },
  get "vehicle/master"() {
    return require("./vehicle/master.png");
  },
  get "vehicle/express"() {
    return require("./vehicle/express.png");
  },
  get "vehicle/dokker"() {
    return require("./vehicle/dokker.png");
  },
  get "vehicle/kangoo"() {
    return require("./vehicle/kangoo.png");
  },
  get "vehicle/corsa"() {
    return require("./vehicle/corsa.png");
  },
  get "vehicle/yaris"() {
    return require("./vehicle/yaris.png");
  },
  // Hyphens in the vehicle names belong to the name itself. They do not mark a variant as "-s"
  // does for rentals and stations, so a vehicle name must not be cut at its last hyphen.
  get "vehicle/clio-iv-v"() {
    return require("./vehicle/clio-iv-v.png");
  },
  get "vehicle/spring"() {
    return require("./vehicle/spring.png");
  },
  get "vehicle/arona"() {
    return require("./vehicle/arona.png");
  },
  get "vehicle/gla"() {
    return require("./vehicle/gla.png");
  },
  get "vehicle/audi-q2"() {
    return require("./vehicle/audi-q2.png");
  },
  get "vehicle/ch-r"() {
    return require("./vehicle/ch-r.png");
  },
  get "vehicle/corolla"() {
    return require("./vehicle/corolla.png");
  },
  get "vehicle/audi-a3"() {
    return require("./vehicle/audi-a3.png");
  },
  // The key and the file are both spelled "bycicle", while the leg is "leg/bicycle". Lookup goes
  // letter by letter, so "sign/bicycle" reads as undefined. A change of spelling has to cover the
  // key, the file and each place that builds the name.
  get "sign/bycicle-e"() {
    return require("./sign/bycicle-e.png");
  },
  get "sign/bycicle"() {
    return require("./sign/bycicle.png");
  },
  get "sign/car"() {
    return require("./sign/car.png");
  },
  get "sign/scooter"() {
    return require("./sign/scooter.png");
  },
  get "sign/un-pedal-scooter"() {
    return require("./sign/un-pedal-scooter.png");
  },
  get "sign/bus"() {
    return require("./sign/bus.png");
  },
  get "sign/price-start"() {
    return require("./sign/price-start.png");
  },
  get "sign/price-stop"() {
    return require("./sign/price-stop.png");
  },
  get "sign/price-hour"() {
    return require("./sign/price-hour.png");
  },
  get "sign/price-move"() {
    return require("./sign/price-move.png");
  },
  get "sign/price-delay"() {
    return require("./sign/price-delay.png");
  },
  get "sign/price-drive"() {
    return require("./sign/price-drive.png");
  },
  get "sign/gearbox"() {
    return require("./sign/gearbox.png");
  },
  get "sign/range"() {
    return require("./sign/range.png");
  },
  get "sign/battery"() {
    return require("./sign/battery.png");
  },
  get "sign/engine"() {
    return require("./sign/engine.png");
  },
  get "sign/to"() {
    return require("./sign/to.png");
  },
  get "sign/work"() {
    return require("./sign/work.png");
  },
  get "sign/history"() {
    return require("./sign/history.png");
  },
};

/**
 * The union is taken from the keys of the object, so removing a getter also removes its name, and
 * code that uses it as a PictureName stops compiling. This typeof works on types only and runs no
 * getter. The parking and transport-markers modules export the same type name with other members,
 * so a file that imports two of them has to rename one.
 */
export type PictureName = keyof typeof files;

/**
 * This is the same object under a wider type, not a copy. Spreading it, or calling Object.values
 * on it, would run all 145 getters at once and lose the late lookup. The string half of the type
 * lets a name built at run time compile, but an unknown name still reads as undefined. The
 * properties have no setter, so an assignment passes the compiler and throws in module code.
 */
export const pictures: Record<PictureName, ImageSourcePropType> & Record<string, ImageSourcePropType> = files;
