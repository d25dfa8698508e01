import type { RequestOptions } from "../http";
import { at, flag, type Id, ifSet, type Lang, oneIfSet } from "./address";
import { get, post, refusalInError } from "./client";

/** A search among the card's partners or their discounts. */
export interface DiscountConditions {
  query: string;
  discountType: Id;
  top30?: boolean;
  order?: Id;
  district?: Id;
  category?: Id;
  /** The favourites, which come first. */
  likedToSortWith?: readonly Id[] | string;
  page?: number;
  /** `false`: all at once. */
  limit?: number | false;
  lang?: Lang;
}

/** Each programme, and the transport ticket, has its own request. */
type CardRequest = {
  personId: Id;
  /** A data address. */
  photo: string;
  jtrTicket: boolean;
  pointId: Id;
} & Record<`program${0 | 1 | 2 | 3 | 5 | 6}`, boolean> &
  Record<`reason${1 | 2 | 3 | 4}`, unknown>;

const invitations = {
  cancelInvitation: (hash: string, options?: RequestOptions) =>
    post("/users/cancelinvitation", { session: true, body: { hash }, changes: "once", ...options }),
  resendInvitation: (hash: string, options?: RequestOptions) =>
    post("/users/resendinvitation", { session: true, body: { hash }, changes: "once", ...options }),
};

const discounts = {
  receiveCoupon: ({ benefitId, personId }: { benefitId: Id; personId: Id }, options?: RequestOptions) =>
    get("/discounts/receivecoupon", {
      session: true,
      query: { benefit_id: benefitId, person_id: personId },
      changes: "once",
      ...options,
    }),
  isCouponAvailable: ({ benefitId, personId }: { benefitId: Id; personId: Id }, options?: RequestOptions) =>
    get("/discounts/iscouponavailable", {
      session: true,
      query: { benefit_id: benefitId, person_id: personId },
      ...options,
    }),
  getList: (wanted: DiscountConditions & { personId?: Id }, options?: RequestOptions) => {
    const { query, discountType, top30, order = false, district = false, category = false } = wanted;
    const { personId, likedToSortWith, page = 0, limit = 10, lang } = wanted;
    return get("/discounts/listex", {
      session: Boolean(personId),
      query: {
        query,
        discountType,
        top30: flag(top30),
        order,
        district,
        category,
        person_id: ifSet(personId),
        likedToSortWith: ifSet(likedToSortWith),
        page,
        limit,
        lang: ifSet(lang),
      },
      ...options,
    });
  },
};

/**
 * The resident card, and the people of a household who hold one. Without an id, an operation is about the signed-in
 * user.
 */
export const cards = {
  invitations,
  discounts,

  getPerson: (
    wanted: {
      personId?: Id;
      benefitsHistory?: boolean;
      requestsHistory?: boolean;
      agreements?: boolean;
      lang?: Lang;
    } = {},
    options?: RequestOptions,
  ) =>
    get("/cards/person", {
      session: true,
      query: {
        tmp: 1,
        person_id: ifSet(wanted.personId),
        benefits_history: oneIfSet(wanted.benefitsHistory),
        requests_history: oneIfSet(wanted.requestsHistory),
        agreements: oneIfSet(wanted.agreements),
        lang: ifSet(wanted.lang),
      },
      ...options,
    }),
  changePassword: (
    change: { personId: Id; email: string; oldPassword: string; newPassword: string },
    options?: RequestOptions,
  ) =>
    post("/cards/password", {
      session: true,
      body: {
        email: change.email,
        ttl: 0,
        old_password: change.oldPassword,
        new_password: change.newPassword,
        person_id: change.personId,
      },
      changes: "once",
      refusalIn: ({ error, errors }) => error || errors,
      newToken: ({ info }) => info?.token,
      ...options,
    }),
  changePersonAddress: (
    contact: {
      personId: Id;
      street: string;
      number: string;
      apartmentNumber: string;
      postcode: string;
      city: string;
      phone?: string;
    },
    options?: RequestOptions,
  ) =>
    post("/cards/address", {
      session: true,
      body: {
        person_id: contact.personId,
        address_street: contact.street,
        address_apartment_nr: contact.apartmentNumber,
        address_city: contact.city,
        address_nr: contact.number,
        address_postcode: contact.postcode,
        ...(contact.phone && { phone: contact.phone, need_set_phone: 1 }),
      },
      changes: "again",
      refusalIn: ({ errors }) => errors,
      ...options,
    }),

  getPersonAgreements: (personId?: Id, options?: RequestOptions) =>
    get("/cards/agreements", {
      session: true,
      query: { only_flags: 1, person_id: ifSet(personId) },
      ...options,
    }),
  setPersonAgreement: (
    { agreementId, personId = null }: { agreementId: Id; personId?: Id | null },
    options?: RequestOptions,
  ) =>
    post("/cards/agreement", {
      session: true,
      body: { id: agreementId, person_id: personId },
      changes: "again",
      ...options,
    }),
  getPersonInterests: (personId?: Id, options?: RequestOptions) =>
    get("/cards/person/interests", {
      session: true,
      query: { person_id: ifSet(personId) },
      ...options,
    }),
  /** The ids of the interests, separated by commas. */
  setPersonInterest: (
    { interests, agreement, personId }: { interests: string; agreement: boolean; personId: Id },
    options?: RequestOptions,
  ) =>
    post("/cards/person/interests", {
      session: true,
      body: { interests, agreement: flag(agreement), person_id: personId },
      changes: "again",
      refusalIn: refusalInError,
      ...options,
    }),

  /** Where a card can be collected. */
  getPoints: (personId?: Id, options?: RequestOptions) =>
    get("/cards/points", { session: true, query: { tmp: 1, person_id: ifSet(personId) }, ...options }),
  getFamilyMembers: (
    wanted: { needPhotos?: boolean; needLibrus?: boolean; needInvites?: boolean } = {},
    options?: RequestOptions,
  ) =>
    get("/cards/familymembers", {
      session: true,
      query: {
        need_photos: oneIfSet(wanted.needPhotos),
        need_librus: oneIfSet(wanted.needLibrus),
        need_invites: oneIfSet(wanted.needInvites),
      },
      ...options,
    }),
  getJTRQRSVG: (options?: RequestOptions) =>
    get("/cards/jtr_ticket_qr_code_detailed_svg", { session: true, ...options }),

  getPartner: ({ partnerId, lang }: { partnerId: Id; lang?: Lang }, options?: RequestOptions) =>
    get(at`/partners/${partnerId}`, { query: { lang: ifSet(lang) }, ...options }),
  getPartners: (wanted: DiscountConditions, options?: RequestOptions) => {
    const { query, discountType, top30, order = false, district = false, category = false } = wanted;
    const { likedToSortWith, page = 0, limit = 0, lang } = wanted;
    return get("/partners/listex", {
      query: {
        discountType,
        top30: flag(top30),
        query: ifSet(query),
        order,
        district,
        category,
        likedToSortWith: ifSet(likedToSortWith),
        page,
        limit,
        lang: ifSet(lang),
      },
      ...options,
    });
  },

  submitRequest: (request: CardRequest, options?: RequestOptions) =>
    post("/cards/submit", {
      session: true,
      body: {
        person_id: request.personId,
        "photo-uri": request.photo,
        program0: flag(request.program0),
        program1: flag(request.program1),
        program2: flag(request.program2),
        program3: flag(request.program3),
        jtr_ticket: flag(request.jtrTicket),
        program5: flag(request.program5),
        program6: flag(request.program6),
        point_id: request.pointId,
        reason1: request.reason1,
        reason2: request.reason2,
        reason3: request.reason3,
        reason4: request.reason4,
      },
      changes: "once",
      ...options,
    }),
  cancelRequest: ({ requestId, personId }: { requestId: Id; personId: Id }, options?: RequestOptions) =>
    post("/cards/cancel", {
      session: true,
      body: { request_id: requestId, person_id: personId },
      changes: "once",
      ...options,
    }),
  detachFamilyMember: (personId: Id, options?: RequestOptions) =>
    post("/cards/detach", { session: true, body: { person_id: personId }, changes: "once", ...options }),
  resignFamily: (options?: RequestOptions) =>
    post("/cards/resignfamily", { session: true, changes: "once", ...options }),
  makeChildAccount: (
    { personId, email, password }: { personId: Id; email: string; password: string },
    options?: RequestOptions,
  ) =>
    post("/cards/makechildacc", {
      session: true,
      body: { email, password, person_id: personId },
      changes: "once",
      ...options,
    }),
  welcomeAdult: (email: string, options?: RequestOptions) =>
    post("/cards/welcomeadult", {
      session: true,
      body: { email },
      changes: "once",
      refusalIn: ({ info, message }) => (Number(info?.status) === 0 ? undefined : message?.content),
      ...options,
    }),
};
