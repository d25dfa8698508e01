import { confirm } from "./confirm";
import * as display from "./display";
import { educationTools } from "./education";
import * as http from "./http";
import * as location from "./location";
import * as markers from "./markers";
import { setPin } from "./pin";
import * as session from "./session";
import * as ticket from "./session/ticket";
import * as startup from "./startup-data";
import * as text from "./text";

declare module "@/common" {
  interface CommonRecord {
    tools: CommonTools;
  }
}

/** `Common.tools` only collects the services' functions under their names. New code imports them from their modules. */
export class CommonTools {
  debug = false;
  logDebug = (value: unknown) => {
    if (this.debug) console.log(value);
  };

  httpRequest = http.httpRequest;
  sleep = http.sleep;

  logout = session.logout;
  endByCity = session.endByCity;
  endAnother = session.endAnother;
  getProfile = session.getProfile;
  setPin = setPin;
  setPinLocal = session.setPinLocal;
  restorePin = session.restorePin;
  getPinAttempts = session.getPinAttempts;
  setPinAttempts = session.setPinAttempts;
  restoreBio = session.restoreBio;

  getStartupInfoEx = startup.getStartupInfoEx;
  getTexts = startup.getTexts;
  getAgreements = startup.getAgreements;
  cacheTexts = startup.cacheTexts;
  cacheAgreements = startup.cacheAgreements;
  getTextsCached = startup.getTextsCached;
  getAgreementsCached = startup.getAgreementsCached;

  tryCacheJTRTicketQR = ticket.tryCacheJTRTicketQR;
  cacheJTRTicketQR = ticket.cacheJTRTicketQR;
  ClearJTRQRCache = ticket.ClearJTRQRCache;
  getCachedJTRTicketQR = ticket.getCachedJTRTicketQR;
  getCachedJTRTicketQRDate = ticket.getCachedJTRTicketQRDate;
  getCachedJTRTicketQRDateTo = ticket.getCachedJTRTicketQRDateTo;
  getCachedJTRTicketQRInfo = ticket.getCachedJTRTicketQRInfo;
  getCachedJTRTicketQRInfos = ticket.getCachedJTRTicketQRInfos;

  orientationLockToPortrait = display.orientation.orientationLockToPortrait;
  orientationLockToLandscape = display.orientation.orientationLockToLandscape;
  orientationUnlock = display.orientation.orientationUnlock;
  getOrientation = display.orientation.getOrientation;
  getOrientationLock = display.orientation.getOrientationLock;
  orientationAddListener = display.orientation.orientationAddListener;
  orientationRemoveListener = display.orientation.orientationRemoveListener;
  getImageQuality = display.getImageQuality;
  getFontSize = display.getFontSize;
  getFontSizeDecoded = display.getFontSizeDecoded;
  getFontSizeStyle = display.getFontSizeStyle;
  adjustImageQualitySource = display.adjustImageQualitySource;
  prepareImagePickerRequest = display.prepareImagePickerRequest;
  getElevationShadowStyle = display.getElevationShadowStyle;
  getCardStateById = display.getCardStateById;
  tryEnableGPS = location.tryEnableGPS;
  onGPSNoPermissions = location.onGPSNoPermissions;

  filter_html = text.filter_html;
  strip_tags = text.strip_tags;
  filterUrlFromNbsp = text.filterUrlFromNbsp;
  addNbspToStr = text.addNbspToStr;
  capitalize = text.capitalize;
  safeSplit = text.safeSplit;
  safeTrim = text.safeTrim;
  truncate = text.truncate;
  wrapToLength = text.wrapToLength;
  prepareUrl = text.prepareUrl;
  collectMessageErrors = text.collectMessageErrors;
  confirm = confirm;

  getMarkerFillingsImages = markers.getMarkerFillingsImages;
  getMarkerImages = markers.getMarkerImages;
  getClusterMarkerImages = markers.getClusterMarkerImages;
  applyFillingCategory = markers.applyFillingCategory;
  decodeCategoryFromList = markers.decodeCategoryFromList;

  validateEmail = text.validateEmail;
  validatePhoneNumber = text.validatePhoneNumber;
  preparePhoneNumber = text.preparePhoneNumber;
  filterZip = text.filterZip;
  parsePesel = text.parsePesel;
  microtimeToDate = text.microtimeToDate;
  addZero = text.addZero;
  getDaysOfWeekSun = text.getDaysOfWeekSun;

  educationTools = educationTools;
  fetchEducationLectionNameFilter = () => educationTools.fetchEducationLectionNameFilter();
  filterEducationScoreSymbol = educationTools.filterEducationScoreSymbol;
  decodeEducationLectionName = educationTools.decodeEducationLectionName;
  filterEducationLectionName = educationTools.filterEducationLectionName;
}
