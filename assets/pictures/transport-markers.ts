// Made by `npm run pictures` from artwork/table.ts.
import type { ImageSourcePropType } from "react-native";

/** Each is looked up when it is first drawn: a start needs few of them. */
const files = {
  // Creating the object makes 462 small getters but evaluates no image module; that happens when a
  // name is first read. The line numbers begin at 2, so "line/1" reads as undefined. From here to
  // 12 there is no gap.
  get "line/2"() {
    return require("./line/2.png");
  },
  // The name appears twice, as the key and inside the path, and nothing compares the two. If only
  // one is edited and the other file exists, the code still builds and shows a different line's
  // picture.
  get "line/3"() {
    return require("./line/3.png");
  },
  get "line/4"() {
    return require("./line/4.png");
  },
  get "line/5"() {
    return require("./line/5.png");
  },
  get "line/6"() {
    return require("./line/6.png");
  },
  get "line/7"() {
    return require("./line/7.png");
  },
  get "line/8"() {
    return require("./line/8.png");
  },
  get "line/9"() {
    return require("./line/9.png");
  },
  get "line/10"() {
    return require("./line/10.png");
  },
  get "line/11"() {
    return require("./line/11.png");
  },
  get "line/12"() {
    return require("./line/12.png");
  },
  // After 12 the list jumps to 63, 68 and then 100, so a range test cannot tell whether a line has
  // a picture: 50 lies between 12 and 63 but "line/50" reads as undefined. To ask without loading
  // anything, use the in operator, as in "line/63" in pictures: it looks for the key and does not
  // run the getter.
  get "line/63"() {
    return require("./line/63.png");
  },
  get "line/68"() {
    return require("./line/68.png");
  },
  // From 100 on, the numbers are picked ones and not a series; 101 to 105, for instance, have no
  // entry. A line that is missing here needs its own getter and its own file, because no neighbour
  // stands in for it.
  get "line/100"() {
    return require("./line/100.png");
  },
  get "line/106"() {
    return require("./line/106.png");
  },
  get "line/107"() {
    return require("./line/107.png");
  },
  get "line/108"() {
    return require("./line/108.png");
  },
  get "line/110"() {
    return require("./line/110.png");
  },
  get "line/111"() {
    return require("./line/111.png");
  },
  get "line/112"() {
    return require("./line/112.png");
  },
  get "line/113"() {
    return require("./line/113.png");
  },
  get "line/115"() {
    return require("./line/115.png");
  },
  // Metro cannot know which names will be asked for at run time, so every file named in a require
  // here goes into the app, whether or not its getter ever runs. The getters save work at the
  // start, not space in the package.
  get "line/116"() {
    return require("./line/116.png");
  },
  get "line/117"() {
    return require("./line/117.png");
  },
  get "line/118"() {
    return require("./line/118.png");
  },
  get "line/120"() {
    return require("./line/120.png");
  },
  get "line/122"() {
    return require("./line/122.png");
  },
  get "line/123"() {
    return require("./line/123.png");
  },
  get "line/124"() {
    return require("./line/124.png");
  },
  get "line/126"() {
    return require("./line/126.png");
  },
  get "line/127"() {
    return require("./line/127.png");
  },
  get "line/130"() {
    return require("./line/130.png");
  },
  get "line/131"() {
    return require("./line/131.png");
  },
  get "line/132"() {
    return require("./line/132.png");
  },
  // require is typed as any, so the compiler does not check what a getter returns. What arrives
  // for an image is a number, which is one of the forms ImageSourcePropType accepts, so it can be
  // handed to an Image as its source without wrapping.
  get "line/136"() {
    return require("./line/136.png");
  },
  get "line/138"() {
    return require("./line/138.png");
  },
  get "line/143"() {
    return require("./line/143.png");
  },
  get "line/148"() {
    return require("./line/148.png");
  },
  get "line/149"() {
    return require("./line/149.png");
  },
  get "line/154"() {
    return require("./line/154.png");
  },
  get "line/155"() {
    return require("./line/155.png");
  },
  get "line/156"() {
    return require("./line/156.png");
  },
  get "line/157"() {
    return require("./line/157.png");
  },
  get "line/158"() {
    return require("./line/158.png");
  },
  get "line/162"() {
    return require("./line/162.png");
  },
  get "line/166"() {
    return require("./line/166.png");
  },
  get "line/167"() {
    return require("./line/167.png");
  },
  get "line/168"() {
    return require("./line/168.png");
  },
  get "line/169"() {
    return require("./line/169.png");
  },
  get "line/171"() {
    return require("./line/171.png");
  },
  get "line/174"() {
    return require("./line/174.png");
  },
  get "line/175"() {
    return require("./line/175.png");
  },
  get "line/176"() {
    return require("./line/176.png");
  },
  get "line/178"() {
    return require("./line/178.png");
  },
  get "line/179"() {
    return require("./line/179.png");
  },
  get "line/184"() {
    return require("./line/184.png");
  },
  get "line/186"() {
    return require("./line/186.png");
  },
  get "line/189"() {
    return require("./line/189.png");
  },
  get "line/195"() {
    return require("./line/195.png");
  },
  get "line/199"() {
    return require("./line/199.png");
  },
  get "line/200"() {
    return require("./line/200.png");
  },
  get "line/205"() {
    return require("./line/205.png");
  },
  get "line/207"() {
    return require("./line/207.png");
  },
  get "line/208"() {
    return require("./line/208.png");
  },
  get "line/210"() {
    return require("./line/210.png");
  },
  get "line/212"() {
    return require("./line/212.png");
  },
  get "line/213"() {
    return require("./line/213.png");
  },
  get "line/227"() {
    return require("./line/227.png");
  },
  get "line/232"() {
    return require("./line/232.png");
  },
  get "line/249"() {
    return require("./line/249.png");
  },
  get "line/255"() {
    return require("./line/255.png");
  },
  get "line/256"() {
    return require("./line/256.png");
  },
  get "line/258"() {
    return require("./line/258.png");
  },
  get "line/262"() {
    return require("./line/262.png");
  },
  get "line/267"() {
    return require("./line/267.png");
  },
  get "line/268"() {
    return require("./line/268.png");
  },
  get "line/269"() {
    return require("./line/269.png");
  },
  get "line/283"() {
    return require("./line/283.png");
  },
  get "line/289"() {
    return require("./line/289.png");
  },
  get "line/295"() {
    return require("./line/295.png");
  },
  get "line/307"() {
    return require("./line/307.png");
  },
  // The steps grow large here, from 307 to 512 and then to 606. The keys are text, so the gaps
  // cost nothing: no empty places are kept for the numbers between.
  get "line/512"() {
    return require("./line/512.png");
  },
  get "line/606"() {
    return require("./line/606.png");
  },
  get "line/607"() {
    return require("./line/607.png");
  },
  get "line/612"() {
    return require("./line/612.png");
  },
  get "line/622"() {
    return require("./line/622.png");
  },
  get "line/658"() {
    return require("./line/658.png");
  },
  // The last name made of digits alone. The names after it carry a letter or a word, so a line has
  // to be kept as text: turning "N1" into a number gives NaN, and "line/NaN" reads as undefined.
  get "line/911"() {
    return require("./line/911.png");
  },
  // The letter is a capital in the key and in the file name. "line/n1" reads as undefined, and on
  // a disk that tells upper case from lower case the build fails if the file is called n1.png.
  get "line/N1"() {
    return require("./line/N1.png");
  },
  get "line/N2"() {
    return require("./line/N2.png");
  },
  get "line/N3"() {
    return require("./line/N3.png");
  },
  get "line/N4"() {
    return require("./line/N4.png");
  },
  get "line/N5"() {
    return require("./line/N5.png");
  },
  get "line/N6"() {
    return require("./line/N6.png");
  },
  // 7 is left out between N6 and N8, so "line/N7" reads as undefined. The numbers after the letter
  // have gaps like the plain ones.
  get "line/N8"() {
    return require("./line/N8.png");
  },
  get "line/N9"() {
    return require("./line/N9.png");
  },
  get "line/N14"() {
    return require("./line/N14.png");
  },
  get "line/N16"() {
    return require("./line/N16.png");
  },
  // N78 is a key of its own. Lookup matches the whole text, so it is not found through N7 or N8,
  // and no shorter name leads to it.
  get "line/N78"() {
    return require("./line/N78.png");
  },
  // The letter must not be dropped when a name is built. "line/8", "line/N8" and "line/T8" are
  // three entries with three files, so losing the letter shows the wrong picture without an error.
  // For T1 the loss shows up in another way: "line/1" has no entry and reads as undefined.
  get "line/T1"() {
    return require("./line/T1.png");
  },
  get "line/T8"() {
    return require("./line/T8.png");
  },
  // This line name carries no digit and can serve when a lookup finds nothing. In
  // pictures["line/50"] ?? pictures["line/other"] the left side is undefined, so this getter runs.
  // With "line/63" on the left the expression stops there and this picture is not loaded.
  get "line/other"() {
    return require("./line/other.png");
  },
  // Three runs of the same shape start here: ahead, current and passed, each from 1 to 120, which
  // makes 360 names. The word and the number vary independently, so item 7 is "path/ahead-7",
  // "path/current-7" or "path/passed-7", and a change of state swaps only the word. The numbers
  // begin at 1: an array index needs 1 added, so index 0 gives 1 and index 119 gives 120. Without
  // that, the first item reads as undefined and the others show a number one too low.
  get "path/ahead-1"() {
    return require("./path/ahead-1.png");
  },
  get "path/ahead-2"() {
    return require("./path/ahead-2.png");
  },
  get "path/ahead-3"() {
    return require("./path/ahead-3.png");
  },
  get "path/ahead-4"() {
    return require("./path/ahead-4.png");
  },
  get "path/ahead-5"() {
    return require("./path/ahead-5.png");
  },
  get "path/ahead-6"() {
    return require("./path/ahead-6.png");
  },
  get "path/ahead-7"() {
    return require("./path/ahead-7.png");
  },
  get "path/ahead-8"() {
    return require("./path/ahead-8.png");
  },
  get "path/ahead-9"() {
    return require("./path/ahead-9.png");
  },
  // The keys are listed in the order written, so 10 follows 9. Sorting the names as text would put
  // "path/ahead-10" between "path/ahead-1" and "path/ahead-2"; code that needs the order should
  // sort by the number.
  get "path/ahead-10"() {
    return require("./path/ahead-10.png");
  },
  get "path/ahead-11"() {
    return require("./path/ahead-11.png");
  },
  get "path/ahead-12"() {
    return require("./path/ahead-12.png");
  },
  get "path/ahead-13"() {
    return require("./path/ahead-13.png");
  },
  get "path/ahead-14"() {
    return require("./path/ahead-14.png");
  },
  get "path/ahead-15"() {
    return require("./path/ahead-15.png");
  },
  get "path/ahead-16"() {
    return require("./path/ahead-16.png");
  },
  get "path/ahead-17"() {
    return require("./path/ahead-17.png");
  },
  get "path/ahead-18"() {
    return require("./path/ahead-18.png");
  },
  get "path/ahead-19"() {
    return require("./path/ahead-19.png");
  },
  get "path/ahead-20"() {
    return require("./path/ahead-20.png");
  },
  get "path/ahead-21"() {
    return require("./path/ahead-21.png");
  },
  get "path/ahead-22"() {
    return require("./path/ahead-22.png");
  },
  get "path/ahead-23"() {
    return require("./path/ahead-23.png");
  },
  get "path/ahead-24"() {
    return require("./path/ahead-24.png");
  },
  get "path/ahead-25"() {
    return require("./path/ahead-25.png");
  },
  get "path/ahead-26"() {
    return require("./path/ahead-26.png");
  },
  get "path/ahead-27"() {
    return require("./path/ahead-27.png");
  },
  get "path/ahead-28"() {
    return require("./path/ahead-28.png");
  },
  get "path/ahead-29"() {
    return require("./path/ahead-29.png");
  },
  get "path/ahead-30"() {
    return require("./path/ahead-30.png");
  },
  get "path/ahead-31"() {
    return require("./path/ahead-31.png");
  },
  get "path/ahead-32"() {
    return require("./path/ahead-32.png");
  },
  get "path/ahead-33"() {
    return require("./path/ahead-33.png");
  },
  get "path/ahead-34"() {
    return require("./path/ahead-34.png");
  },
  get "path/ahead-35"() {
    return require("./path/ahead-35.png");
  },
  get "path/ahead-36"() {
    return require("./path/ahead-36.png");
  },
  get "path/ahead-37"() {
    return require("./path/ahead-37.png");
  },
  get "path/ahead-38"() {
    return require("./path/ahead-38.png");
  },
  get "path/ahead-39"() {
    return require("./path/ahead-39.png");
  },
  get "path/ahead-40"() {
    return require("./path/ahead-40.png");
  },
  get "path/ahead-41"() {
    return require("./path/ahead-41.png");
  },
  get "path/ahead-42"() {
    return require("./path/ahead-42.png");
  },
  get "path/ahead-43"() {
    return require("./path/ahead-43.png");
  },
  get "path/ahead-44"() {
    return require("./path/ahead-44.png");
  },
  get "path/ahead-45"() {
    return require("./path/ahead-45.png");
  },
  get "path/ahead-46"() {
    return require("./path/ahead-46.png");
  },
  get "path/ahead-47"() {
    return require("./path/ahead-47.png");
  },
  get "path/ahead-48"() {
    return require("./path/ahead-48.png");
  },
  get "path/ahead-49"() {
    return require("./path/ahead-49.png");
  },
  get "path/ahead-50"() {
    return require("./path/ahead-50.png");
  },
  // A list loads only what it shows. With 20 items and the fifth one current, it reads passed-1 to
  // passed-4, current-5 and ahead-6 to ahead-20: 20 getters out of the 360 for paths.
  get "path/ahead-51"() {
    return require("./path/ahead-51.png");
  },
  get "path/ahead-52"() {
    return require("./path/ahead-52.png");
  },
  get "path/ahead-53"() {
    return require("./path/ahead-53.png");
  },
  get "path/ahead-54"() {
    return require("./path/ahead-54.png");
  },
  get "path/ahead-55"() {
    return require("./path/ahead-55.png");
  },
  get "path/ahead-56"() {
    return require("./path/ahead-56.png");
  },
  get "path/ahead-57"() {
    return require("./path/ahead-57.png");
  },
  get "path/ahead-58"() {
    return require("./path/ahead-58.png");
  },
  get "path/ahead-59"() {
    return require("./path/ahead-59.png");
  },
  get "path/ahead-60"() {
    return require("./path/ahead-60.png");
  },
  get "path/ahead-61"() {
    return require("./path/ahead-61.png");
  },
  get "path/ahead-62"() {
    return require("./path/ahead-62.png");
  },
  get "path/ahead-63"() {
    return require("./path/ahead-63.png");
  },
  get "path/ahead-64"() {
    return require("./path/ahead-64.png");
  },
  get "path/ahead-65"() {
    return require("./path/ahead-65.png");
  },
  get "path/ahead-66"() {
    return require("./path/ahead-66.png");
  },
  get "path/ahead-67"() {
    return require("./path/ahead-67.png");
  },
  get "path/ahead-68"() {
    return require("./path/ahead-68.png");
  },
  get "path/ahead-69"() {
    return require("./path/ahead-69.png");
  },
  get "path/ahead-70"() {
    return require("./path/ahead-70.png");
  },
  get "path/ahead-71"() {
    return require("./path/ahead-71.png");
  },
  get "path/ahead-72"() {
    return require("./path/ahead-72.png");
  },
  get "path/ahead-73"() {
    return require("./path/ahead-73.png");
  },
  get "path/ahead-74"() {
    return require("./path/ahead-74.png");
  },
  get "path/ahead-75"() {
    return require("./path/ahead-75.png");
  },
  get "path/ahead-76"() {
    return require("./path/ahead-76.png");
  },
  get "path/ahead-77"() {
    return require("./path/ahead-77.png");
  },
  get "path/ahead-78"() {
    return require("./path/ahead-78.png");
  },
  get "path/ahead-79"() {
    return require("./path/ahead-79.png");
  },
  get "path/ahead-80"() {
    return require("./path/ahead-80.png");
  },
  get "path/ahead-81"() {
    return require("./path/ahead-81.png");
  },
  get "path/ahead-82"() {
    return require("./path/ahead-82.png");
  },
  get "path/ahead-83"() {
    return require("./path/ahead-83.png");
  },
  get "path/ahead-84"() {
    return require("./path/ahead-84.png");
  },
  get "path/ahead-85"() {
    return require("./path/ahead-85.png");
  },
  get "path/ahead-86"() {
    return require("./path/ahead-86.png");
  },
  get "path/ahead-87"() {
    return require("./path/ahead-87.png");
  },
  get "path/ahead-88"() {
    return require("./path/ahead-88.png");
  },
  get "path/ahead-89"() {
    return require("./path/ahead-89.png");
  },
  get "path/ahead-90"() {
    return require("./path/ahead-90.png");
  },
  get "path/ahead-91"() {
    return require("./path/ahead-91.png");
  },
  get "path/ahead-92"() {
    return require("./path/ahead-92.png");
  },
  get "path/ahead-93"() {
    return require("./path/ahead-93.png");
  },
  get "path/ahead-94"() {
    return require("./path/ahead-94.png");
  },
  get "path/ahead-95"() {
    return require("./path/ahead-95.png");
  },
  get "path/ahead-96"() {
    return require("./path/ahead-96.png");
  },
  get "path/ahead-97"() {
    return require("./path/ahead-97.png");
  },
  get "path/ahead-98"() {
    return require("./path/ahead-98.png");
  },
  get "path/ahead-99"() {
    return require("./path/ahead-99.png");
  },
  // The numbers have no leading zeros, so names differ in length: "path/ahead-1", "path/ahead-10",
  // "path/ahead-100". A name padded to three digits, such as "path/ahead-010", reads as undefined.
  get "path/ahead-100"() {
    return require("./path/ahead-100.png");
  },
  get "path/ahead-101"() {
    return require("./path/ahead-101.png");
  },
  get "path/ahead-102"() {
    return require("./path/ahead-102.png");
  },
  get "path/ahead-103"() {
    return require("./path/ahead-103.png");
  },
  get "path/ahead-104"() {
    return require("./path/ahead-104.png");
  },
  get "path/ahead-105"() {
    return require("./path/ahead-105.png");
  },
  get "path/ahead-106"() {
    return require("./path/ahead-106.png");
  },
  get "path/ahead-107"() {
    return require("./path/ahead-107.png");
  },
  get "path/ahead-108"() {
    return require("./path/ahead-108.png");
  },
  get "path/ahead-109"() {
    return require("./path/ahead-109.png");
  },
  get "path/ahead-110"() {
    return require("./path/ahead-110.png");
  },
  get "path/ahead-111"() {
    return require("./path/ahead-111.png");
  },
  get "path/ahead-112"() {
    return require("./path/ahead-112.png");
  },
  get "path/ahead-113"() {
    return require("./path/ahead-113.png");
  },
  get "path/ahead-114"() {
    return require("./path/ahead-114.png");
  },
  get "path/ahead-115"() {
    return require("./path/ahead-115.png");
  },
  get "path/ahead-116"() {
    return require("./path/ahead-116.png");
  },
  get "path/ahead-117"() {
    return require("./path/ahead-117.png");
  },
  get "path/ahead-118"() {
    return require("./path/ahead-118.png");
  },
  get "path/ahead-119"() {
    return require("./path/ahead-119.png");
  },
  // 120 is the highest number. "path/ahead-121" reads as undefined, and the path names have no
  // counterpart to "line/other", so a caller with a longer list has to decide for itself what to
  // show from item 121 on.
  get "path/ahead-120"() {
    return require("./path/ahead-120.png");
  },
  // The current run covers the same numbers as the ahead run, the first and the last included, so
  // whichever item becomes current has a picture.
  get "path/current-1"() {
    return require("./path/current-1.png");
  },
  get "path/current-2"() {
    return require("./path/current-2.png");
  },
  get "path/current-3"() {
    return require("./path/current-3.png");
  },
  get "path/current-4"() {
    return require("./path/current-4.png");
  },
  get "path/current-5"() {
    return require("./path/current-5.png");
  },
  get "path/current-6"() {
    return require("./path/current-6.png");
  },
  get "path/current-7"() {
    return require("./path/current-7.png");
  },
  get "path/current-8"() {
    return require("./path/current-8.png");
  },
  get "path/current-9"() {
    return require("./path/current-9.png");
  },
  // Each state of a number is a separate asset, and loading one does not load the others. When the
  // current item moves from 10 to 11, the names read next are "path/passed-10" and
  // "path/current-11". If neither was read before, that one step evaluates two image modules;
  // moving back and forth afterwards evaluates none.
  get "path/current-10"() {
    return require("./path/current-10.png");
  },
  get "path/current-11"() {
    return require("./path/current-11.png");
  },
  get "path/current-12"() {
    return require("./path/current-12.png");
  },
  get "path/current-13"() {
    return require("./path/current-13.png");
  },
  get "path/current-14"() {
    return require("./path/current-14.png");
  },
  get "path/current-15"() {
    return require("./path/current-15.png");
  },
  get "path/current-16"() {
    return require("./path/current-16.png");
  },
  get "path/current-17"() {
    return require("./path/current-17.png");
  },
  get "path/current-18"() {
    return require("./path/current-18.png");
  },
  get "path/current-19"() {
    return require("./path/current-19.png");
  },
  get "path/current-20"() {
    return require("./path/current-20.png");
  },
  get "path/current-21"() {
    return require("./path/current-21.png");
  },
  get "path/current-22"() {
    return require("./path/current-22.png");
  },
  get "path/current-23"() {
    return require("./path/current-23.png");
  },
  get "path/current-24"() {
    return require("./path/current-24.png");
  },
  get "path/current-25"() {
    return require("./path/current-25.png");
  },
  get "path/current-26"() {
    return require("./path/current-26.png");
  },
  get "path/current-27"() {
    return require("./path/current-27.png");
  },
  get "path/current-28"() {
    return require("./path/current-28.png");
  },
  get "path/current-29"() {
    return require("./path/current-29.png");
  },
  get "path/current-30"() {
    return require("./path/current-30.png");
  },
  get "path/current-31"() {
    return require("./path/current-31.png");
  },
  get "path/current-32"() {
    return require("./path/current-32.png");
  },
  get "path/current-33"() {
    return require("./path/current-33.png");
  },
  get "path/current-34"() {
    return require("./path/current-34.png");
  },
  get "path/current-35"() {
    return require("./path/current-35.png");
  },
  get "path/current-36"() {
    return require("./path/current-36.png");
  },
  get "path/current-37"() {
    return require("./path/current-37.png");
  },
  get "path/current-38"() {
    return require("./path/current-38.png");
  },
  get "path/current-39"() {
    return require("./path/current-39.png");
  },
  get "path/current-40"() {
    return require("./path/current-40.png");
  },
  get "path/current-41"() {
    return require("./path/current-41.png");
  },
  get "path/current-42"() {
    return require("./path/current-42.png");
  },
  get "path/current-43"() {
    return require("./path/current-43.png");
  },
  get "path/current-44"() {
    return require("./path/current-44.png");
  },
  get "path/current-45"() {
    return require("./path/current-45.png");
  },
  get "path/current-46"() {
    return require("./path/current-46.png");
  },
  get "path/current-47"() {
    return require("./path/current-47.png");
  },
  get "path/current-48"() {
    return require("./path/current-48.png");
  },
  get "path/current-49"() {
    return require("./path/current-49.png");
  },
  get "path/current-50"() {
    return require("./path/current-50.png");
  },
  get "path/current-51"() {
    return require("./path/current-51.png");
  },
  get "path/current-52"() {
    return require("./path/current-52.png");
  },
  get "path/current-53"() {
    return require("./path/current-53.png");
  },
  get "path/current-54"() {
    return require("./path/current-54.png");
  },
  get "path/current-55"() {
    return require("./path/current-55.png");
  },
  get "path/current-56"() {
    return require("./path/current-56.png");
  },
  get "path/current-57"() {
    return require("./path/current-57.png");
  },
  get "path/current-58"() {
    return require("./path/current-58.png");
  },
  get "path/current-59"() {
    return require("./path/current-59.png");
  },
  // Two reads of this name give equal numbers, so a component that compares its props sees no
  // change when a parent draws again with the same name. Wrapping the result in a new object on
  // each draw would lose that.
  get "path/current-60"() {
    return require("./path/current-60.png");
  },
  get "path/current-61"() {
    return require("./path/current-61.png");
  },
  get "path/current-62"() {
    return require("./path/current-62.png");
  },
  get "path/current-63"() {
    return require("./path/current-63.png");
  },
  get "path/current-64"() {
    return require("./path/current-64.png");
  },
  get "path/current-65"() {
    return require("./path/current-65.png");
  },
  get "path/current-66"() {
    return require("./path/current-66.png");
  },
  get "path/current-67"() {
    return require("./path/current-67.png");
  },
  get "path/current-68"() {
    return require("./path/current-68.png");
  },
  get "path/current-69"() {
    return require("./path/current-69.png");
  },
  get "path/current-70"() {
    return require("./path/current-70.png");
  },
  get "path/current-71"() {
    return require("./path/current-71.png");
  },
  get "path/current-72"() {
    return require("./path/current-72.png");
  },
  get "path/current-73"() {
    return require("./path/current-73.png");
  },
  get "path/current-74"() {
    return require("./path/current-74.png");
  },
  get "path/current-75"() {
    return require("./path/current-75.png");
  },
  get "path/current-76"() {
    return require("./path/current-76.png");
  },
  get "path/current-77"() {
    return require("./path/current-77.png");
  },
  get "path/current-78"() {
    return require("./path/current-78.png");
  },
  get "path/current-79"() {
    return require("./path/current-79.png");
  },
  get "path/current-80"() {
    return require("./path/current-80.png");
  },
  get "path/current-81"() {
    return require("./path/current-81.png");
  },
  get "path/current-82"() {
    return require("./path/current-82.png");
  },
  get "path/current-83"() {
    return require("./path/current-83.png");
  },
  get "path/current-84"() {
    return require("./path/current-84.png");
  },
  get "path/current-85"() {
    return require("./path/current-85.png");
  },
  get "path/current-86"() {
    return require("./path/current-86.png");
  },
  get "path/current-87"() {
    return require("./path/current-87.png");
  },
  get "path/current-88"() {
    return require("./path/current-88.png");
  },
  get "path/current-89"() {
    return require("./path/current-89.png");
  },
  get "path/current-90"() {
    return require("./path/current-90.png");
  },
  get "path/current-91"() {
    return require("./path/current-91.png");
  },
  get "path/current-92"() {
    return require("./path/current-92.png");
  },
  get "path/current-93"() {
    return require("./path/current-93.png");
  },
  get "path/current-94"() {
    return require("./path/current-94.png");
  },
  get "path/current-95"() {
    return require("./path/current-95.png");
  },
  get "path/current-96"() {
    return require("./path/current-96.png");
  },
  get "path/current-97"() {
    return require("./path/current-97.png");
  },
  get "path/current-98"() {
    return require("./path/current-98.png");
  },
  get "path/current-99"() {
    return require("./path/current-99.png");
  },
  get "path/current-100"() {
    return require("./path/current-100.png");
  },
  get "path/current-101"() {
    return require("./path/current-101.png");
  },
  get "path/current-102"() {
    return require("./path/current-102.png");
  },
  get "path/current-103"() {
    return require("./path/current-103.png");
  },
  get "path/current-104"() {
    return require("./path/current-104.png");
  },
  get "path/current-105"() {
    return require("./path/current-105.png");
  },
  get "path/current-106"() {
    return require("./path/current-106.png");
  },
  get "path/current-107"() {
    return require("./path/current-107.png");
  },
  get "path/current-108"() {
    return require("./path/current-108.png");
  },
  get "path/current-109"() {
    return require("./path/current-109.png");
  },
  get "path/current-110"() {
    return require("./path/current-110.png");
  },
  get "path/current-111"() {
    return require("./path/current-111.png");
  },
  get "path/current-112"() {
    return require("./path/current-112.png");
  },
  get "path/current-113"() {
    return require("./path/current-113.png");
  },
  get "path/current-114"() {
    return require("./path/current-114.png");
  },
  get "path/current-115"() {
    return require("./path/current-115.png");
  },
  get "path/current-116"() {
    return require("./path/current-116.png");
  },
  get "path/current-117"() {
    return require("./path/current-117.png");
  },
  get "path/current-118"() {
    return require("./path/current-118.png");
  },
  get "path/current-119"() {
    return require("./path/current-119.png");
  },
  // The run ends at 120 like the one before it. An item that has a picture while ahead therefore
  // does not lose it on becoming current.
  get "path/current-120"() {
    return require("./path/current-120.png");
  },
  // The third run repeats the numbers with "passed". The state word has to be one of the three
  // exactly as spelled here; another word, such as "path/done-1", compiles through the string half
  // of the type of pictures but reads as undefined.
  get "path/passed-1"() {
    return require("./path/passed-1.png");
  },
  get "path/passed-2"() {
    return require("./path/passed-2.png");
  },
  get "path/passed-3"() {
    return require("./path/passed-3.png");
  },
  get "path/passed-4"() {
    return require("./path/passed-4.png");
  },
  get "path/passed-5"() {
    return require("./path/passed-5.png");
  },
  get "path/passed-6"() {
    return require("./path/passed-6.png");
  },
  get "path/passed-7"() {
    return require("./path/passed-7.png");
  },
  get "path/passed-8"() {
    return require("./path/passed-8.png");
  },
  get "path/passed-9"() {
    return require("./path/passed-9.png");
  },
  get "path/passed-10"() {
    return require("./path/passed-10.png");
  },
  get "path/passed-11"() {
    return require("./path/passed-11.png");
  },
  get "path/passed-12"() {
    return require("./path/passed-12.png");
  },
  get "path/passed-13"() {
    return require("./path/passed-13.png");
  },
  get "path/passed-14"() {
    return require("./path/passed-14.png");
  },
  get "path/passed-15"() {
    return require("./path/passed-15.png");
  },
  get "path/passed-16"() {
    return require("./path/passed-16.png");
  },
  get "path/passed-17"() {
    return require("./path/passed-17.png");
  },
  get "path/passed-18"() {
    return require("./path/passed-18.png");
  },
  get "path/passed-19"() {
    return require("./path/passed-19.png");
  },
  get "path/passed-20"() {
    return require("./path/passed-20.png");
  },
  get "path/passed-21"() {
    return require("./path/passed-21.png");
  },
  get "path/passed-22"() {
    return require("./path/passed-22.png");
  },
  get "path/passed-23"() {
    return require("./path/passed-23.png");
  },
  get "path/passed-24"() {
    return require("./path/passed-24.png");
  },
  get "path/passed-25"() {
    return require("./path/passed-25.png");
  },
  get "path/passed-26"() {
    return require("./path/passed-26.png");
  },
  get "path/passed-27"() {
    return require("./path/passed-27.png");
  },
  get "path/passed-28"() {
    return require("./path/passed-28.png");
  },
  get "path/passed-29"() {
    return require("./path/passed-29.png");
  },
  get "path/passed-30"() {
    return require("./path/passed-30.png");
  },
  get "path/passed-31"() {
    return require("./path/passed-31.png");
  },
  get "path/passed-32"() {
    return require("./path/passed-32.png");
  },
  get "path/passed-33"() {
    return require("./path/passed-33.png");
  },
  get "path/passed-34"() {
    return require("./path/passed-34.png");
  },
  get "path/passed-35"() {
    return require("./path/passed-35.png");
  },
  get "path/passed-36"() {
    return require("./path/passed-36.png");
  },
  get "path/passed-37"() {
    return require("./path/passed-37.png");
  },
  get "path/passed-38"() {
    return require("./path/passed-38.png");
  },
  get "path/passed-39"() {
    return require("./path/passed-39.png");
  },
  get "path/passed-40"() {
    return require("./path/passed-40.png");
  },
  get "path/passed-41"() {
    return require("./path/passed-41.png");
  },
  get "path/passed-42"() {
    return require("./path/passed-42.png");
  },
  get "path/passed-43"() {
    return require("./path/passed-43.png");
  },
  get "path/passed-44"() {
    return require("./path/passed-44.png");
  },
  get "path/passed-45"() {
    return require("./path/passed-45.png");
  },
  get "path/passed-46"() {
    return require("./path/passed-46.png");
  },
  get "path/passed-47"() {
    return require("./path/passed-47.png");
  },
  get "path/passed-48"() {
    return require("./path/passed-48.png");
  },
  get "path/passed-49"() {
    return require("./path/passed-49.png");
  },
  get "path/passed-50"() {
    return require("./path/passed-50.png");
  },
  get "path/passed-51"() {
    return require("./path/passed-51.png");
  },
  get "path/passed-52"() {
    return require("./path/passed-52.png");
  },
  get "path/passed-53"() {
    return require("./path/passed-53.png");
  },
  get "path/passed-54"() {
    return require("./path/passed-54.png");
  },
  get "path/passed-55"() {
    return require("./path/passed-55.png");
  },
  get "path/passed-56"() {
    return require("./path/passed-56.png");
  },
  get "path/passed-57"() {
    return require("./path/passed-57.png");
  },
  get "path/passed-58"() {
    return require("./path/passed-58.png");
  },
  get "path/passed-59"() {
    return require("./path/passed-59.png");
  },
  // Removing one number from one run leaves a hole that shows only when an item reaches that
  // state: without this entry, item 60 would still be drawn while ahead and while current, and
  // lose its picture once passed. The three entries of a number belong together.
  get "path/passed-60"() {
    return require("./path/passed-60.png");
  },
  get "path/passed-61"() {
    return require("./path/passed-61.png");
  },
  get "path/passed-62"() {
    return require("./path/passed-62.png");
  },
  get "path/passed-63"() {
    return require("./path/passed-63.png");
  },
  get "path/passed-64"() {
    return require("./path/passed-64.png");
  },
  get "path/passed-65"() {
    return require("./path/passed-65.png");
  },
  get "path/passed-66"() {
    return require("./path/passed-66.png");
  },
  get "path/passed-67"() {
    return require("./path/passed-67.png");
  },
  get "path/passed-68"() {
    return require("./path/passed-68.png");
  },
  get "path/passed-69"() {
    return require("./path/passed-69.png");
  },
  get "path/passed-70"() {
    return require("./path/passed-70.png");
  },
  get "path/passed-71"() {
    return require("./path/passed-71.png");
  },
  get "path/passed-72"() {
    return require("./path/passed-72.png");
  },
  get "path/passed-73"() {
    return require("./path/passed-73.png");
  },
  get "path/passed-74"() {
    return require("./path/passed-74.png");
  },
  get "path/passed-75"() {
    return require("./path/passed-75.png");
  },
  get "path/passed-76"() {
    return require("./path/passed-76.png");
  },
  get "path/passed-77"() {
    return require("./path/passed-77.png");
  },
  get "path/passed-78"() {
    return require("./path/passed-78.png");
  },
  get "path/passed-79"() {
    return require("./path/passed-79.png");
  },
  get "path/passed-80"() {
    return require("./path/passed-80.png");
  },
  get "path/passed-81"() {
    return require("./path/passed-81.png");
  },
  get "path/passed-82"() {
    return require("./path/passed-82.png");
  },
  get "path/passed-83"() {
    return require("./path/passed-83.png");
  },
  get "path/passed-84"() {
    return require("./path/passed-84.png");
  },
  get "path/passed-85"() {
    return require("./path/passed-85.png");
  },
  get "path/passed-86"() {
    return require("./path/passed-86.png");
  },
  get "path/passed-87"() {
    return require("./path/passed-87.png");
  },
  get "path/passed-88"() {
    return require("./path/passed-88.png");
  },
  get "path/passed-89"() {
    return require("./path/passed-89.png");
  },
  get "path/passed-90"() {
    return require("./path/passed-90.png");
  },
  get "path/passed-91"() {
    return require("./path/passed-91.png");
  },
  get "path/passed-92"() {
    return require("./path/passed-92.png");
  },
  get "path/passed-93"() {
    return require("./path/passed-93.png");
  },
  get "path/passed-94"() {
    return require("./path/passed-94.png");
  },
  get "path/passed-95"() {
    return require("./path/passed-95.png");
  },
  get "path/passed-96"() {
    return require("./path/passed-96.png");
  },
  get "path/passed-97"() {
    return require("./path/passed-97.png");
  },
  get "path/passed-98"() {
    return require("./path/passed-98.png");
  },
  get "path/passed-99"() {
    return require("./path/passed-99.png");
  },
  get "path/passed-100"() {
    return require("./path/passed-100.png");
  },
  get "path/passed-101"() {
    return require("./path/passed-101.png");
  },
  get "path/passed-102"() {
    return require("./path/passed-102.png");
  },
  get "path/passed-103"() {
    return require("./path/passed-103.png");
  },
  get "path/passed-104"() {
    return require("./path/passed-104.png");
  },
  get "path/passed-105"() {
    return require("./path/passed-105.png");
  },
  get "path/passed-106"() {
    return require("./path/passed-106.png");
  },
  get "path/passed-107"() {
    return require("./path/passed-107.png");
  },
  get "path/passed-108"() {
    return require("./path/passed-108.png");
  },
  get "path/passed-109"() {
    return require("./path/passed-109.png");
  },
  get "path/passed-110"() {
    return require("./path/passed-110.png");
  },
  get "path/passed-111"() {
    return require("./path/passed-111.png");
  },
  get "path/passed-112"() {
    return require("./path/passed-112.png");
  },
  get "path/passed-113"() {
    return require("./path/passed-113.png");
  },
  get "path/passed-114"() {
    return require("./path/passed-114.png");
  },
  get "path/passed-115"() {
    return require("./path/passed-115.png");
  },
  get "path/passed-116"() {
    return require("./path/passed-116.png");
  },
  get "path/passed-117"() {
    return require("./path/passed-117.png");
  },
  get "path/passed-118"() {
    return require("./path/passed-118.png");
  },
  get "path/passed-119"() {
    return require("./path/passed-119.png");
  },
  // All three runs stop at the same number, so one check, from 1 to 120, covers every state. If
  // the limit is raised, it has to rise in all three runs before callers raise theirs.
  get "path/passed-120"() {
    return require("./path/passed-120.png");
  },
};

/**
 * The union holds the 102 line names and the 360 path names, taken from the keys themselves, so it
 * cannot fall out of step with the getters. It checks names written out in code or typed as
 * PictureName; a name of type string is not compared with it.
 */
export type PictureName = keyof typeof files;

/**
 * The assignment gives the getter object a wider type and runs none of its getters. A loop that
 * reads every value, a spread or Object.entries would evaluate all 462 image modules in one go;
 * Object.keys lists the names without doing so. Names joined at run time from a line or an item
 * number are accepted because of the string half, and the type does not warn that one may be
 * absent, so callers need a check or a fallback.
 */
export const pictures: Record<PictureName, ImageSourcePropType> & Record<string, ImageSourcePropType> = files;
