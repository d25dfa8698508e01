import { cityOrigin, environment } from "@/platform/environment";
import { airStations, centre, districts, minutesAhead, timeZone } from "./districts";
import { keys } from "./keys";

const { CITY_API: api = `${cityOrigin}/api`, CITY_PACKAGE: androidPackage = "org.example.morvik" } =
  environment;

const inDevelopment: typeof environment = __DEV__ ? environment : {};

/**
 * All values that differ between cities and builds. A build reads them from environment variables (the names in
 * capitals); by default they point to the stand-in city. `platform/environment/variables.json` says which ones a build
 * for a real city needs.
 */
export const settings = {
  /** The city's public web site. */
  web: environment.CITY_WEB ?? `${cityOrigin}/www`,
  /** The city's API server. */
  api,
  /** The transport server. */
  transport: environment.CITY_TRANSPORT ?? `${api}/transport`,
  /** The environment service that takes requests for waste pickups. */
  environmentService: environment.CITY_ENVIRONMENT_SERVICE ?? `${cityOrigin}/environment/api/`,
  /** The schools' electronic register, and the pictures of its web site. */
  register: environment.CITY_REGISTER ?? `${cityOrigin}/register`,
  registerWeb: environment.CITY_REGISTER_WEB ?? `${cityOrigin}/register`,
  /** A Nominatim service, for addresses. */
  geocoder: environment.CITY_GEOCODER ?? `${cityOrigin}/nominatim/`,

  /** 32 lower-case letters and digits. */
  translationToken: environment.CITY_TRANSLATION_TOKEN ?? keys.translationToken,
  /** 32 hexadecimal digits, known to the city's translation server too. */
  translationKey: environment.CITY_TRANSLATION_KEY ?? keys.translationKey,
  /** 32 hexadecimal digits. */
  transportToken: environment.CITY_TRANSPORT_TOKEN ?? keys.transportToken,
  /** The session recording stays off without its key. */
  analyticsKey: environment.CITY_ANALYTICS_KEY,
  analyticsKeyForDevelopment: environment.CITY_ANALYTICS_KEY_DEVELOPMENT,

  /** The project at the push service, and the word by which the city knows that service. */
  pushProject: environment.CITY_PUSH_PROJECT ?? "00000000-0000-4000-8000-000000000000",
  pushPlatform: environment.CITY_PUSH_PLATFORM ?? "expo",

  androidPackage,
  /** The app's page in the app store. */
  storePage: `${environment.CITY_STORE ?? `${cityOrigin}/www/store?id=`}${androidPackage}`,

  /** Editors link to files by the host of their own tool; residents reach them at the public one. */
  editorsHost: environment.CITY_EDITORS_HOST ?? "admin.morvik.example",
  publicHost: environment.CITY_PUBLIC_HOST ?? "www.morvik.example",

  /** Frames of these sites in an article are drawn by the app; the video site offers stills of its videos. */
  videoSite: "www.youtube.com",
  videoStills: environment.CITY_VIDEO_STILLS ?? `${cityOrigin}/stills`,
  socialSite: "facebook.com",

  /** The city's contact centre. */
  contact: {
    phone: environment.CITY_CONTACT_PHONE ?? "+48 555 010 010",
    email: environment.CITY_CONTACT_EMAIL ?? "kontakt@morvik.example",
    postcode: environment.CITY_CONTACT_POSTCODE ?? "81-030 Morvik",
  },
  /** The city's waste service. */
  waste: {
    /** Nine digits each: for questions about fees, and about sorting. */
    feesPhone: environment.CITY_WASTE_FEES_PHONE ?? "555010031",
    sortingPhone: environment.CITY_WASTE_PHONE ?? "555010030",
    email: environment.CITY_WASTE_EMAIL ?? "odpady@morvik.example",
    /** The schedule of waste collection. */
    schedule: environment.CITY_WASTE_SCHEDULE ?? `${cityOrigin}/www/harmonogram-odpadow`,
    /** A PDF about the data of residents who subscribe to reminders. */
    clause: environment.CITY_WASTE_CLAUSE ?? `${cityOrigin}/www/klauzula-odpady.pdf`,
    /** The site of the municipalities' union that fetches large electrical waste. */
    union: environment.CITY_WASTE_UNION ?? `${cityOrigin}/www/zwiazek-odpadowy`,
  },
  /** The animal shelter. The mobile number is for animals in foster care. */
  shelter: {
    phone: environment.CITY_SHELTER_PHONE ?? "555010040",
    mobile: environment.CITY_SHELTER_MOBILE ?? "600010040",
    email: environment.CITY_SHELTER_EMAIL ?? "schronisko@morvik.example",
  },
  /** A web page that shows the document at a given address. */
  documentViewer: environment.CITY_DOCUMENT_VIEWER ?? `${cityOrigin}/viewer`,
  /** Where guests book a visit at the office. */
  bookingPage: environment.CITY_BOOKING_PAGE ?? `${cityOrigin}/www/wizyty`,
  /** Where residents get a signature for official matters online. */
  trustedProfilePage: environment.CITY_TRUSTED_PROFILE ?? `${cityOrigin}/www/profil-zaufany`,
  /** The places of the offices that take visits, by their number. */
  visitPoints: {
    1: { latitude: 54.605794, longitude: 17.014148 },
    2: { latitude: 54.577752, longitude: 16.995968 },
  } as Record<string, { latitude: number; longitude: number } | undefined>,
  /** Map tiles of the areas in which trees are planted. */
  plantingTiles: environment.CITY_PLANTING_TILES ?? `${cityOrigin}/www/storage`,
  /** The requirements for document photos. */
  photoRequirements: environment.CITY_PHOTO_REQUIREMENTS ?? `${cityOrigin}/www/zdjecie`,
  /** A PDF that explains the app. */
  tutorial: environment.CITY_TUTORIAL ?? `${cityOrigin}/www/samouczek.pdf`,

  /** Words that open developers' tools when they are typed as the sender of a bug report. Never set in a release. */
  developerCodes: {
    diagnostics: inDevelopment.CITY_CODE_DIAGNOSTICS,
    gallery: inDevelopment.CITY_CODE_GALLERY,
    register: inDevelopment.CITY_CODE_REGISTER,
    announcements: inDevelopment.CITY_CODE_ANNOUNCEMENTS,
    article: inDevelopment.CITY_CODE_ARTICLE,
    alerts: inDevelopment.CITY_CODE_ALERTS,
    /** Nine characters, followed by the hours. */
    booking: inDevelopment.CITY_CODE_BOOKING,
  },
  /** The address of an article for trying things out. */
  testArticle: inDevelopment.CITY_TEST_ARTICLE,
  /** Shown by a gallery that was opened without pictures. */
  samplePicture: environment.CITY_SAMPLE_PICTURE ?? `${cityOrigin}/www/storage/pictures/camera/1.png`,

  /** As written in addresses. */
  cityName: "Morvik",
  mapCentre: centre,
  /** The zone of all times and days, wherever the phone is. */
  timeZone,
  minutesAhead,
  /** The districts in alphabetical order, with the city's numbers. */
  districts: districts.map(({ id, name }) => ({ id, name })),
  /** The districts in which the card's partners can be searched, as their server names them. */
  partnerDistricts: districts.slice(0, 16).map(({ name }) => name),
  /** In kilometres an hour, from one end of the city to the other. */
  drivingSpeed: 60,
  /** A web page with directions to the address in `daddr`. */
  directions: environment.CITY_DIRECTIONS ?? `${cityOrigin}/www/directions`,
  /** A site of maps. Its address ends in a slash; `dir/` after it gives directions. */
  mapsSite: environment.CITY_MAPS_SITE ?? `${cityOrigin}/www/maps/`,
  /** Values for links to other navigation apps. */
  navigationApps: {
    truckMap: "https://truckmap.com/",
    yandexMaps: "maps.yandex.ru/",
    yandexTaxiTracking: "5309417726830459162",
    mapyczName: "Mapy.cz",
    mapycz: "www.mapy.cz",
    dgis: "2gis.ru/",
    /** This app answers only to callers with a name. */
    naverCaller: "",
  },
  /** The provider of the street pictures. */
  streetView: {
    sign: "Google",
    provider: "© 2022 Google",
    home: environment.CITY_STREET_VIEW ?? `${cityOrigin}/www/street-view`,
    terms: environment.CITY_STREET_VIEW_TERMS ?? `${cityOrigin}/www/street-view-terms`,
    report: environment.CITY_STREET_VIEW_REPORT ?? `${cityOrigin}/www/street-view-report`,
  },
  /** The area of the trip planner, in degrees: the city and the towns around it. */
  plannerServiceArea: { south: 54.48, north: 54.74, west: 16.78, east: 17.26 },
  /** Trips can start at addresses with one of these names. Lower case, with and without accents. */
  plannerAllowedLocalities: [
    "morvik",
    "brzezinki morwickie",
    "kamionna",
    "gać leśna",
    "gac lesna",
    "sołtysówka",
    "soltysowka",
    "żurawie pole",
    "zurawie pole",
  ],
  /** The first one shows until the user chooses another. */
  airStations,
  /** The names of the bathing sites' pictures at the city's server, by the sites' numbers. */
  bathingPictures: { 96: "lighthouse", 97: "sailboat" } as Record<string, string | undefined>,
  /** For all other sites. */
  bathingPicture: "waves",
  /** The pictures for what a bathing site offers. */
  bathingSigns: environment.CITY_BATHING_SIGNS ?? `${cityOrigin}/www/kapieliska/img/opt/`,
} as const;

/** The first region of a map: the city at zoom level 12. */
export const cityRegion = {
  ...settings.mapCentre,
  latitudeDelta: 360 / 2 ** 12,
  longitudeDelta: 360 / 2 ** 12,
};
