import { cityOrigin, environment } from "@/platform/environment";
import { keys } from "../../city/keys";
import { airStations, centre, districts, timeZone } from "../../city/morvik/districts";

const { CITY_API: api = `${cityOrigin}/api`, CITY_PACKAGE: androidPackage = "org.example.morvik" } =
  environment;

const inDevelopment: typeof environment = __DEV__ ? environment : {};

/**
 * Everything that differs from one city, build or run to the next. A build takes its values from the environment (the
 * names in capitals, set when the app is built); what isn't set points at the stand-in city and is worth nothing
 * elsewhere. `platform/environment/variables.json` says which of them a build for a real city needs.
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
    /** A page on the web that says when it comes. */
    schedule: environment.CITY_WASTE_SCHEDULE ?? `${cityOrigin}/www/harmonogram-odpadow`,
    /** A PDF about what becomes of the data of those who want to be reminded. */
    clause: environment.CITY_WASTE_CLAUSE ?? `${cityOrigin}/www/klauzula-odpady.pdf`,
    /** The site of the municipalities' union that fetches large electrical waste. */
    union: environment.CITY_WASTE_UNION ?? `${cityOrigin}/www/zwiazek-odpadowy`,
  },
  /** The animal shelter; the mobile number knows about the animals that live with a family for a while. */
  shelter: {
    phone: environment.CITY_SHELTER_PHONE ?? "555010040",
    mobile: environment.CITY_SHELTER_MOBILE ?? "600010040",
    email: environment.CITY_SHELTER_EMAIL ?? "schronisko@morvik.example",
  },
  /** A page on the web that shows the document whose address it is given. */
  documentViewer: environment.CITY_DOCUMENT_VIEWER ?? `${cityOrigin}/viewer`,
  /** Where guests book a visit at the office. */
  bookingPage: environment.CITY_BOOKING_PAGE ?? `${cityOrigin}/www/wizyty`,
  /** Where residents get the signature with which they settle matters on the web. */
  trustedProfilePage: environment.CITY_TRUSTED_PROFILE ?? `${cityOrigin}/www/profil-zaufany`,
  /** Where the offices are that take visits, by their number. */
  visitPoints: {
    1: { latitude: 54.605794, longitude: 17.014148 },
    2: { latitude: 54.577752, longitude: 16.995968 },
  } as Record<string, { latitude: number; longitude: number } | undefined>,
  /** Pictures of the areas in which trees are planted, to lie over a map. */
  plantingTiles: environment.CITY_PLANTING_TILES ?? `${cityOrigin}/www/storage`,
  /** What photos for documents have to be like. */
  photoRequirements: environment.CITY_PHOTO_REQUIREMENTS ?? `${cityOrigin}/www/zdjecie`,
  /** A PDF that explains the app. */
  tutorial: environment.CITY_TUTORIAL ?? `${cityOrigin}/www/samouczek.pdf`,

  /** Words that open aids for developers when they are typed as the sender of a bug report; never in a release. */
  developerCodes: {
    diagnostics: inDevelopment.CITY_CODE_DIAGNOSTICS,
    gallery: inDevelopment.CITY_CODE_GALLERY,
    register: inDevelopment.CITY_CODE_REGISTER,
    announcements: inDevelopment.CITY_CODE_ANNOUNCEMENTS,
    article: inDevelopment.CITY_CODE_ARTICLE,
    alerts: inDevelopment.CITY_CODE_ALERTS,
    /** Nine characters; the hours follow it. */
    booking: inDevelopment.CITY_CODE_BOOKING,
  },
  /** Where the article that developers try things out on comes from. */
  testArticle: inDevelopment.CITY_TEST_ARTICLE,
  /** What a gallery shows that was opened without pictures. */
  samplePicture: environment.CITY_SAMPLE_PICTURE ?? `${cityOrigin}/www/storage/pictures/camera/1.png`,

  /** As it stands in addresses. */
  cityName: "Morvik",
  mapCentre: centre,
  /** All times and days are the city's, also on a phone that goes by another zone. */
  timeZone,
  /** The districts in alphabetical order, with the numbers that the city gives them. */
  districts: districts.map(({ id, name }) => ({ id, name })),
  /** Where the card's partners can be looked for, by the names that their server knows. */
  partnerDistricts: districts.slice(0, 16).map(({ name }) => name),
  /** In kilometres an hour, from one end of the city to the other. */
  drivingSpeed: 60,
  /** A page on the web that shows the way to the address in `daddr`. */
  directions: environment.CITY_DIRECTIONS ?? `${cityOrigin}/www/directions`,
  /** A site of maps: its address ends in a slash, and `dir/` after it shows the way somewhere. */
  mapsSite: environment.CITY_MAPS_SITE ?? `${cityOrigin}/www/maps/`,
  /** What the links of other navigation apps need to know besides the way. */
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
  /** Whose pictures of streets are shown. */
  streetView: {
    sign: "Google",
    provider: "© 2022 Google",
    home: environment.CITY_STREET_VIEW ?? `${cityOrigin}/www/street-view`,
    terms: environment.CITY_STREET_VIEW_TERMS ?? `${cityOrigin}/www/street-view-terms`,
    report: environment.CITY_STREET_VIEW_REPORT ?? `${cityOrigin}/www/street-view-report`,
  },
  /** Between which degrees the trip planner knows ways: the city and the towns around it. */
  plannerServiceArea: { south: 54.48, north: 54.74, west: 16.78, east: 17.26 },
  /** Whoever is at an address with one of these names can plan from there. Lower case, also without accents. */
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
  /** The first is the one that the air quality shows until another is chosen. */
  airStations,
  /** What the pictures of the bathing sites are called at the city's server, by the sites' numbers. */
  bathingPictures: { 96: "lighthouse", 97: "sailboat" } as Record<string, string | undefined>,
  /** That of every other site. */
  bathingPicture: "waves",
  /** Where the service that watches over bathing waters has the pictures of what a site offers. */
  bathingSigns: environment.CITY_BATHING_SIGNS ?? `${cityOrigin}/www/kapieliska/img/opt/`,
} as const;
