import { address, at, flag, given, type Id, type Lang, set } from "./address";
import { requests, type WhenFocused, whileSignedIn } from "./client";

type PersonId = Id | false;
type Favourites = readonly Id[] | string | false;

const invitations = {
  cancelInvitation: (whenFocused: WhenFocused, hash: string) =>
    requests.post(whenFocused, "/users/cancelinvitation", { hash, force_key: 1 }),
  resendInvitation: (whenFocused: WhenFocused, hash: string) =>
    requests.post(whenFocused, "/users/resendinvitation", { hash, force_key: 1 }),
};

const discounts = {
  receiveCoupon: (whenFocused: WhenFocused, benefitId: Id, personId: Id) =>
    requests.get(
      whenFocused,
      address("/discounts/receivecoupon", { force_key: 1, benefit_id: benefitId, person_id: personId }),
    ),
  isCouponAvailable: (whenFocused: WhenFocused, benefitId: Id, personId: Id) =>
    requests.get(
      whenFocused,
      address("/discounts/iscouponavailable", { force_key: 1, benefit_id: benefitId, person_id: personId }),
    ),
  getList: (
    whenFocused: WhenFocused,
    query: string,
    discountType: Id,
    top30: boolean,
    order: Id | false,
    district: Id | false,
    category: Id | false,
    personId: PersonId = false,
    likedToSortWith: Favourites = false,
    page = 0,
    limit = 10,
    lang?: Lang,
  ) =>
    requests.get(
      whenFocused,
      address("/discounts/listex", {
        query,
        discountType,
        top30: flag(top30),
        order,
        district,
        category,
        ...(personId && { force_key: 1, person_id: personId }),
        likedToSortWith: given(likedToSortWith),
        page,
        limit,
        lang: given(lang),
      }),
    ),
};

/** The resident card, and the people of a household who hold one. */
export const cards = {
  invitations,
  discounts,

  getPerson: (
    whenFocused: WhenFocused,
    personId: PersonId = false,
    benefitsHistory = false,
    requestsHistory = false,
    agreements = false,
    lang?: Lang,
  ) =>
    requests.get(
      whenFocused,
      address("/cards/person", {
        tmp: 1,
        person_id: given(personId),
        benefits_history: set(benefitsHistory),
        requests_history: set(requestsHistory),
        agreements: set(agreements),
        force_key: whileSignedIn(),
        lang: given(lang),
      }),
    ),
  changePassword: (
    whenFocused: WhenFocused,
    personId: Id,
    email: string,
    oldPassword: string,
    newPassword: string,
  ) =>
    requests.post(whenFocused, "/cards/password", {
      force_key: 1,
      email,
      ttl: 0,
      old_password: oldPassword,
      new_password: newPassword,
      person_id: personId,
    }),
  changePersonAddress: (
    whenFocused: WhenFocused,
    personId: Id,
    street: string,
    apartmentNumber: string,
    city: string,
    number: string,
    postcode: string,
    phone: string | false = false,
  ) =>
    requests.post(whenFocused, "/cards/address", {
      force_key: 1,
      person_id: personId,
      address_street: street,
      address_apartment_nr: apartmentNumber,
      address_city: city,
      address_nr: number,
      address_postcode: postcode,
      ...(phone && { phone, need_set_phone: 1 }),
    }),

  getPersonAgreements: (whenFocused: WhenFocused, personId: PersonId = false) =>
    requests.get(
      whenFocused,
      address("/cards/agreements", { force_key: 1, only_flags: 1, person_id: given(personId) }),
    ),
  setPersonAgreement: (whenFocused: WhenFocused, agreementId: Id, personId: Id | null = null) =>
    requests.post(whenFocused, "/cards/agreement", { force_key: 1, id: agreementId, person_id: personId }),
  getPersonInterests: (whenFocused: WhenFocused, personId: PersonId = false) =>
    requests.get(
      whenFocused,
      address("/cards/person/interests", { force_key: 1, person_id: given(personId) }),
    ),
  setPersonInterest: (whenFocused: WhenFocused, interests: string, agreement: boolean, personId: Id) =>
    requests.post(whenFocused, "/cards/person/interests", {
      force_key: 1,
      interests,
      agreement: flag(agreement),
      person_id: personId,
    }),

  /** Where a card can be collected. */
  getPoints: (whenFocused: WhenFocused, personId: PersonId = false) =>
    requests.get(
      whenFocused,
      address("/cards/points", { tmp: 1, person_id: given(personId), force_key: whileSignedIn() }),
    ),
  getFamilyMembers: (whenFocused: WhenFocused, needPhotos = false, needLibrus = false, needInvites = false) =>
    requests.get(
      whenFocused,
      address("/cards/familymembers", {
        force_key: 1,
        need_photos: set(needPhotos),
        need_librus: set(needLibrus),
        need_invites: set(needInvites),
      }),
    ),
  getJTRQRSVG: (whenFocused: WhenFocused) =>
    requests.get(whenFocused, "/cards/jtr_ticket_qr_code_detailed_svg?force_key=1"),

  getPartner: (whenFocused: WhenFocused, partnerId: Id, lang?: Lang) =>
    requests.get(whenFocused, address(at`/partners/${partnerId}`, { lang: given(lang) })),
  getPartners: (
    whenFocused: WhenFocused,
    query: string,
    discountType: Id,
    top30: boolean,
    order: Id | false,
    district: Id | false,
    category: Id | false,
    likedToSortWith: Favourites,
    page = 0,
    limit = 0,
    lang?: Lang,
  ) =>
    requests.get(
      whenFocused,
      address("/partners/listex", {
        discountType,
        top30: flag(top30),
        query: given(query),
        order,
        district,
        category,
        likedToSortWith: given(likedToSortWith),
        page,
        limit,
        lang: given(lang),
      }),
    ),

  /** The photo is a data address; each programme and the transport ticket are asked for on their own. */
  submitRequest: (
    whenFocused: WhenFocused,
    personId: Id,
    photo: string,
    program0: boolean,
    program1: boolean,
    program2: boolean,
    program3: boolean,
    jtrTicket: boolean,
    program5: boolean,
    program6: boolean,
    pointId: Id,
    reason1: unknown,
    reason2: unknown,
    reason3: unknown,
    reason4: unknown,
  ) =>
    requests.post(whenFocused, "/cards/submit", {
      force_key: 1,
      person_id: personId,
      "photo-uri": photo,
      program0: flag(program0),
      program1: flag(program1),
      program2: flag(program2),
      program3: flag(program3),
      jtr_ticket: flag(jtrTicket),
      program5: flag(program5),
      program6: flag(program6),
      point_id: pointId,
      reason1,
      reason2,
      reason3,
      reason4,
    }),
  cancelRequest: (whenFocused: WhenFocused, requestId: Id, personId: Id) =>
    requests.post(whenFocused, "/cards/cancel", { force_key: 1, request_id: requestId, person_id: personId }),
  detachFamilyMember: (whenFocused: WhenFocused, personId: Id) =>
    requests.post(whenFocused, "/cards/detach", { person_id: personId, force_key: 1 }),
  resignFamily: (whenFocused: WhenFocused) =>
    requests.post(whenFocused, "/cards/resignfamily", { force_key: 1 }),
  makeChildAccount: (whenFocused: WhenFocused, email: string, password: string, personId: Id) =>
    requests.post(whenFocused, "/cards/makechildacc", { force_key: 1, email, password, person_id: personId }),
  welcomeAdult: (whenFocused: WhenFocused, email: string) =>
    requests.post(whenFocused, "/cards/welcomeadult", { force_key: 1, email }),
};
