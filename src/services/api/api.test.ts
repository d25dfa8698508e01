import { encode } from "js-base64";
import { afterAll, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { Common, settings } from "@/common";
import { api } from ".";

const by: Record<string, string> = {
  "Bearer anna": " by anna",
  [`Bearer ${settings.translationToken}`]: " by the translator's token",
  [`Bearer ${settings.transportToken}`]: " by the transport's token",
};

/**
 * The request as the server got it: method, path, parameters, then the token; the body's fields after a bar. In the tables
 * below, "once" means that it isn't repeated when its answer gets lost.
 */
let received: string;
let isAnswerLost: boolean;

const fields = (query: string) => [...new URLSearchParams(query)].map(([name, value]) => `${name}=${value}`);

async function receive(url: string, { method, headers, body }: RequestInit) {
  const { pathname, search } = new URL(url);
  const sent =
    body instanceof FormData
      ? [...body].map(
          ([name, part]) => `${name}=${part instanceof File ? `${part.name} ${part.type}` : part}`,
        )
      : new Headers(headers).get("Content-Type") === "application/json"
        ? [String(body)]
        : fields(String(body ?? ""));
  const request = [method, decodeURIComponent(pathname), ...fields(search)].join(" ");
  const authorization = new Headers(headers).get("Authorization");
  received = `${request}${authorization ? by[authorization] : ""}${method === "POST" ? ` | ${sent.join(" ")}` : ""}`;
  if (!isAnswerLost) return Response.json({});
  isAnswerLost = false;
  throw new TypeError("Failed to fetch");
}

beforeAll(() => {
  const fetchFile = globalThis.fetch;
  vi.stubGlobal("fetch", (url: string, init?: RequestInit) => (init ? receive(url, init) : fetchFile(url)));
});
beforeEach(() => {
  received = "";
  isAnswerLost = false;
  Object.assign(Common, {
    key: "K",
    token: "anna",
    pushToken: "phone",
    checkConnectivity: (online: () => unknown) => online(),
  });
});
afterAll(() => vi.unstubAllGlobals());

type Call = () => Promise<unknown>;

const place = { lat: 54.5, lng: 18.25 };
const typed = "A&B=C #1 +ł";
const photo = "data:image/jpeg;base64,/9j/4AA+";

const proof = { personId: 7, cardRequestId: 2 };
const home = {
  personId: 7,
  street: "Rybacka",
  number: "12",
  apartmentNumber: "",
  postcode: "81-034",
  city: "Morvik",
};

const account: [Call, string][] = [
  [
    () =>
      api.auth.check({
        pesel: "44051401359",
        isChild: true,
        phone: "600100200",
        email: "a@b.pl",
        password: "x&y",
        repeatPassword: "x&y",
      }),
    "POST /api/users/checkmulti | besrv=0 pesel=44051401359 is_child=1 phone=600100200 email=a@b.pl password=x&y repeat_password=x&y",
  ],
  [
    () => api.auth.check({ isChild: true, email: "a@b.pl" }),
    "POST /api/users/checkmulti | besrv=0 email=a@b.pl",
  ],
  [() => api.auth.checkPassword("p"), "POST /api/check_password by anna | besrv=0 password=p"],
  [() => api.auth.resetPassword("a@b.pl"), "once: POST /api/users/reset | besrv=0 email=a@b.pl"],
  [
    () => api.auth.login({ email: "a@b.pl", password: "p" }),
    "POST /api/login | besrv=0 email=a@b.pl password=p ttl=31536000",
  ],
  [
    () => api.auth.completeResetPassword({ email: "a@b.pl", password: "p", repeatPassword: "q", pin: "123" }),
    "once: POST /api/users/resetcomplete | besrv=0 email=a@b.pl password=p repeat_password=q pin=123",
  ],
  [
    () => api.auth.registerFamily({ name: typed }),
    `once: POST /api/users/register/family | besrv=0 packed={"name":"${typed}"}`,
  ],
  [
    () => api.auth.register({ name: typed, phone: "1" }),
    `once: POST /api/users/register | besrv=0 name=${typed} phone=1`,
  ],
  [
    () => api.auth.registerFamilyMembers([{ id: 1 }]),
    'once: POST /api/users/register/family/members by anna | besrv=0 packed=[{"id":1}]',
  ],
  [() => api.cards.getPerson(), "GET /api/cards/person besrv=0 tmp=1 by anna"],
  [
    () =>
      api.cards.getPerson({
        personId: 7,
        benefitsHistory: true,
        requestsHistory: true,
        agreements: true,
        lang: "ua",
      }),
    "GET /api/cards/person besrv=0 tmp=1 person_id=7 benefits_history=1 requests_history=1 agreements=1 lang=ua by anna",
  ],
  [
    () => api.cards.changePassword({ personId: 7, email: "a@b.pl", oldPassword: "old", newPassword: "new" }),
    "once: POST /api/cards/password by anna | besrv=0 email=a@b.pl ttl=0 old_password=old new_password=new person_id=7",
  ],
  [
    () => api.cards.changePersonAddress({ ...home, street: typed, apartmentNumber: "4", phone: "600" }),
    `POST /api/cards/address by anna | besrv=0 person_id=7 address_street=${typed} address_apartment_nr=4 address_city=Morvik address_nr=12 address_postcode=81-034 phone=600 need_set_phone=1`,
  ],
  [
    () => api.cards.changePersonAddress(home),
    "POST /api/cards/address by anna | besrv=0 person_id=7 address_street=Rybacka address_apartment_nr= address_city=Morvik address_nr=12 address_postcode=81-034",
  ],
  [
    () => api.cards.getPersonAgreements(7),
    "GET /api/cards/agreements besrv=0 only_flags=1 person_id=7 by anna",
  ],
  [
    () => api.cards.setPersonAgreement({ agreementId: 3 }),
    "POST /api/cards/agreement by anna | besrv=0 id=3 person_id=",
  ],
  [() => api.cards.getPersonInterests(), "GET /api/cards/person/interests besrv=0 by anna"],
  [
    () => api.cards.setPersonInterest({ interests: "6,8", agreement: true, personId: 7 }),
    "POST /api/cards/person/interests by anna | besrv=0 interests=6,8 agreement=1 person_id=7",
  ],
  [() => api.cards.getPoints(7), "GET /api/cards/points besrv=0 tmp=1 person_id=7 by anna"],
  [
    () => api.cards.getFamilyMembers({ needPhotos: true, needInvites: true }),
    "GET /api/cards/familymembers besrv=0 need_photos=1 need_invites=1 by anna",
  ],
  [() => api.cards.getJTRQRSVG(), "GET /api/cards/jtr_ticket_qr_code_detailed_svg besrv=0 by anna"],
  [() => api.cards.getPartner({ partnerId: 5, lang: "ua" }), "GET /api/partners/5 besrv=0 lang=ua"],
  [() => api.cards.getPartner({ partnerId: 5 }), "GET /api/partners/5 besrv=0"],
  [
    () =>
      api.cards.getPartners({
        query: typed,
        discountType: 2,
        top30: true,
        district: 4,
        likedToSortWith: [3, 9],
        page: 1,
        limit: 10,
        lang: "pl",
      }),
    `GET /api/partners/listex besrv=0 discountType=2 top30=1 query=${typed} order=false district=4 category=false likedToSortWith=3,9 page=1 limit=10 lang=pl`,
  ],
  [
    () => api.cards.getPartners({ query: "", discountType: 0, order: 1, district: 0, category: 6 }),
    "GET /api/partners/listex besrv=0 discountType=0 top30=0 order=1 district=0 category=6 page=0 limit=0",
  ],
  [
    () =>
      api.cards.submitRequest({
        personId: 7,
        photo,
        program0: true,
        program1: false,
        program2: true,
        program3: false,
        jtrTicket: true,
        program5: false,
        program6: true,
        pointId: 2,
        reason1: true,
        reason2: false,
        reason3: true,
        reason4: false,
      }),
    `once: POST /api/cards/submit by anna | besrv=0 person_id=7 photo-uri=${photo} program0=1 program1=0 program2=1 program3=0 jtr_ticket=1 program5=0 program6=1 point_id=2 reason1=true reason2=false reason3=true reason4=false`,
  ],
  [() => api.cards.detachFamilyMember(7), "once: POST /api/cards/detach by anna | besrv=0 person_id=7"],
  [() => api.cards.resignFamily(), "once: POST /api/cards/resignfamily by anna | besrv=0"],
  [
    () => api.cards.cancelRequest({ requestId: 2, personId: 7 }),
    "once: POST /api/cards/cancel by anna | besrv=0 request_id=2 person_id=7",
  ],
  [
    () => api.cards.makeChildAccount({ personId: 7, email: "a@b.pl", password: "p" }),
    "once: POST /api/cards/makechildacc by anna | besrv=0 email=a@b.pl password=p person_id=7",
  ],
  [
    () => api.cards.welcomeAdult("a@b.pl"),
    "once: POST /api/cards/welcomeadult by anna | besrv=0 email=a@b.pl",
  ],
  [
    () => api.cards.invitations.cancelInvitation("h"),
    "once: POST /api/users/cancelinvitation by anna | besrv=0 hash=h",
  ],
  [
    () => api.cards.invitations.resendInvitation("h"),
    "once: POST /api/users/resendinvitation by anna | besrv=0 hash=h",
  ],
  [
    () => api.cards.discounts.receiveCoupon({ benefitId: 3, personId: 7 }),
    "once: GET /api/discounts/receivecoupon besrv=0 benefit_id=3 person_id=7 by anna",
  ],
  [
    () => api.cards.discounts.isCouponAvailable({ benefitId: 3, personId: 7 }),
    "GET /api/discounts/iscouponavailable besrv=0 benefit_id=3 person_id=7 by anna",
  ],
  [
    () => api.cards.discounts.getList({ query: "", discountType: 0 }),
    "GET /api/discounts/listex besrv=0 query= discountType=0 top30=0 order=false district=false category=false page=0 limit=10",
  ],
  [
    () =>
      api.cards.discounts.getList({
        query: typed,
        discountType: 1,
        top30: true,
        order: 2,
        district: 3,
        category: 4,
        personId: 7,
        likedToSortWith: "3,9",
        page: 1,
        limit: 5,
        lang: "ua",
      }),
    `GET /api/discounts/listex besrv=0 query=${typed} discountType=1 top30=1 order=2 district=3 category=4 person_id=7 likedToSortWith=3,9 page=1 limit=5 lang=ua by anna`,
  ],
  [() => api.pit.info(), "GET /api/pit/info besrv=0"],
  [() => api.pit.points(), "GET /api/pit/stationary-verification-points besrv=0"],
  [
    () => api.pit.requestStatus(proof),
    "GET /api/pit/verification-requests/status besrv=0 person_id=7 card_request_id=2 by anna",
  ],
  [
    () => api.pit.cancelRequest(proof),
    "once: POST /api/pit/verification-requests/cancel by anna | besrv=0 person_id=7 card_request_id=2",
  ],
  [
    () => api.pit.submitRequest({ ...proof, type: "stationary" }),
    "once: POST /api/pit/verification-requests by anna | besrv=0 person_id=7 card_request_id=2 type=stationary online_type= reference_number=",
  ],
  [
    () =>
      api.pit.submitRequest({
        ...proof,
        type: "online",
        onlineType: "file_attachment",
        files: [
          { uri: "data:application/pdf,a", mimeType: "application/pdf", name: "pit 37.pdf" },
          { uri: "data:image/png,b", mimeType: "image/png", name: "upo.png" },
        ],
      }),
    "once: POST /api/pit/verification-requests by anna | person_id=7 card_request_id=2 type=online online_type=file_attachment files[0]=pit 37.pdf application/pdf files[1]=upo.png image/png",
  ],
  [() => api.sundaySubscr.countries(), "GET /api/parking-zones/vehicle-countries besrv=0 by anna"],
  [
    () => api.sundaySubscr.platesInfo(7),
    "GET /api/parking-zones/get-vehicle-plates/info besrv=0 person_id=7 by anna",
  ],
  [() => api.sundaySubscr.plates(7), "GET /api/parking-zones/get-vehicle-plates besrv=0 person_id=7 by anna"],
  [
    () => api.sundaySubscr.submitPlate({ personId: 7, plateNumber: "GMO 12AB", countryCode: "PL" }),
    "once: POST /api/parking-zones/save-vehicle-plates by anna | besrv=0 person_id=7 plate_number=GMO 12AB country_code=PL start_date= end_date=",
  ],
];

const bug = { email: "a@b.pl", reportType: 1, section: 2, subsection: 3, text: "t", photos: [] };

const published: [Call, string][] = [
  [
    () => api.contents.getStartupInfoEx({ statics: true }),
    "GET /api/contents/startup_ex besrv=0 card_states=1 texts_versions=1 statics=1 langs=pl,ua",
  ],
  [() => api.contents.getStatics(), "GET /api/contents/statics besrv=0 langs=pl,ua"],
  [() => api.contents.getAgreements(), "GET /api/contents/agreements besrv=0 langs=pl,ua"],
  [
    () => api.contents.getCategoryBySlug("faq/../x?y"),
    "GET /api/contents/category_by_slug_alt/faq/../x?y besrv=0",
  ],
  [() => api.contents.getPosts({ ids: [4, 5] }), "GET /api/contents/posts besrv=0 ids=4,5 langs=pl"],
  [
    () => api.contents.getPosts({ ids: "4,5", page: 2, basic: true, lang: "ua" }),
    "GET /api/contents/posts besrv=0 ids=4,5 page=2 basic=1 langs=ua",
  ],
  [
    () => api.contents.getPostsForCategory({ categoryId: 7205 }),
    "GET /api/contents/posts/category/7205 besrv=0 limit=10 page=0 langs=pl",
  ],
  [() => api.contents.getAlerts(), "GET /api/contents/alerts besrv=0 limit=10 langs=pl"],
  [
    () => api.contents.getNewestPosts({ ids: "1,2", quality: 2, lang: "ua" }),
    "GET /api/contents/newest/1,2 besrv=0 quality=2 limit=10 langs=ua",
  ],
  [() => api.events.getEvents({ ids: "1,2" }), "GET /api/contents/events_posts besrv=0 ids=1,2 langs=pl"],
  [
    () => api.events.getList({ date: "05.03.2027", category: 0, page: 1, lang: "ua" }),
    "GET /api/events/list/05.03.2027/0/1 besrv=0 langs=ua",
  ],
  [() => api.eto.getCategories(), "GET /api/contents/eto_categories besrv=0"],
  [
    () => api.eto.submit({ email: "a@b.pl", contentId: 9 }),
    "once: POST /api/contents/send_eto_link | besrv=0 email=a@b.pl content_id=9",
  ],
  [
    () => api.pushes.getSettings(),
    "POST /api/contents/notifications/get_push_settings by anna | besrv=0 platform=expo registration_id=phone",
  ],
  [
    () => api.pushes.register({ platform: "expo", alerts: "1" }),
    "POST /api/contents/notifications/register by anna | besrv=0 platform=expo alerts=1",
  ],
  [
    () => api.pushes.onLogin({ alerts: "1" }),
    "POST /api/contents/notifications/onlogin by anna | besrv=0 alerts=1",
  ],
  [
    () => api.pushes.unregister({ alerts: "1" }),
    "POST /api/contents/notifications/unregister by anna | besrv=0 alerts=1",
  ],
  [
    () =>
      api.contact.submitBugReport({ ...bug, text: typed, photos: [photo, null, "c", "", "", "", "seventh"] }),
    `once: POST /api/bugreport/submit by anna | besrv=0 email=a@b.pl report_type=1 section=2 subsection=3 text=${typed} set_agreement_v2=false photo-uri1=${photo} photo-uri3=c`,
  ],
  [
    () =>
      api.contact.submit({
        email: "a@b.pl",
        name: "Jan",
        firm: "",
        phone: "600",
        subject: "Park",
        text: typed,
        agreement: 1,
      }),
    `once: POST /api/guest/contact by anna | besrv=0 email=a@b.pl name=Jan firm= phone=600 subject=Park text=${typed} set_agreement_v2=1`,
  ],
  [() => api.poll.get(), "POST /api/contents/poll by anna | besrv=0"],
  [() => api.poll.vote([2, 5]), "once: POST /api/contents/poll/vote by anna | besrv=0 votes=[2,5]"],
  [() => api.quiz.get(), "GET /api/quiz/ besrv=0 by anna"],
  [
    () => api.quiz.vote({ quizId: 1, questionId: 2, answerId: 3 }),
    "GET /api/quiz/vote besrv=0 quiz_id=1 question_id=2 answer_id=3 by anna",
  ],
  [() => api.quiz.results(1), "GET /api/quiz/results besrv=0 quiz_id=1 by anna"],
  [() => api.wspiera.getCategories(), "GET /api/morvik_support/category besrv=0"],
  [() => api.wspiera.getTasksForCategory(2), "GET /api/morvik_support/task_category besrv=0 category=2"],
  [() => api.wspiera.getInformation(2), "GET /api/morvik_support/information besrv=0 information=2"],
  [() => api.wspiera.getInstitution(2), "GET /api/morvik_support/institution besrv=0 institution=2"],
];

const services: [Call, string][] = [
  [
    () => api.fillings.getList({ category: 5, map: true }),
    "GET /api/fillings/list besrv=0 my=0 category=5 map=1 by anna",
  ],
  [
    () =>
      api.fillings.getList({
        my: true,
        dateFrom: "01-02-2027",
        dateTo: "03-02-2027",
        query: typed,
        district: 4,
        page: 0,
        filterType: "date",
        filterOrder: "asc",
      }),
    `GET /api/fillings/list besrv=0 my=1 category= page=0 filterType=date filterOrder=asc date_from=01-02-2027 date_to=03-02-2027 query=${typed} district=4 by anna`,
  ],
  [() => api.fillings.get(8), "GET /api/fillings/get besrv=0 id=8 by anna"],
  [() => api.fillings.delete(8), "GET /api/fillings/delete besrv=0 id=8 by anna"],
  [() => api.fillings.getSubcategories(), "GET /api/fillings/subcategories besrv=0"],
  [() => api.fillings.getLeftToSubmit(), "GET /api/fillings/left_to_submit besrv=0 by anna"],
  [
    () => api.fillings.preAdd({ categoryId: 5, typeId: 51, ...place, address: typed }),
    `POST /api/fillings/dopreadd by anna | besrv=0 category_id=5 rodzaj_id=51 lng=18.25 lat=54.5 address=${typed}`,
  ],
  [
    () => api.fillings.addPicture({ id: 8, number: 2, picture: "/9j+" }),
    "POST /api/fillings/addpictures by anna | besrv=0 id=8 picture2=/9j+",
  ],
  [
    () => api.fillings.completeAdd({ id: 8, text: typed }),
    `POST /api/fillings/completewithpictures by anna | besrv=0 id=8 text=${typed}`,
  ],

  [() => api.children.getDays(7), "GET /api/kindergarten/days besrv=0 person_id=7 by anna"],
  [
    () => api.children.getDay({ personId: 7, date: "2027-03-05" }),
    "once: POST /api/kindergarten/day by anna | besrv=0 person_id=7 date=2027-03-05",
  ],
  [
    () => api.children.getEvents({ month: "03", year: 2027, childId: 7 }),
    "GET /api/kindergarten/events besrv=0 month=03 year=2027 child_id=7 by anna",
  ],
  [() => api.children.getPermissions(7), "GET /api/kindergarten/permissions besrv=0 child_id=7 by anna"],
  [
    () =>
      api.children.addPermission({
        childId: 7,
        firstname: "Jan",
        lastname: "Maj",
        pesel: "44051401359",
        cardNumber: "ABC 1",
      }),
    "once: POST /api/kindergarten/permissions by anna | besrv=0 child_id=7 firstname=Jan lastname=Maj pesel=44051401359 card_number=ABC 1",
  ],
  [
    () => api.children.deletePermission({ childId: 7, permissionId: 3 }),
    "GET /api/kindergarten/deletepermissions besrv=0 child_id=7 permission_id=3 by anna",
  ],

  [() => api.reservations.getPoints(), "GET /api/reservations/points besrv=0"],
  [
    () => api.reservations.getCategories({ pointId: 1, lang: "ua" }),
    "GET /api/reservations/cats besrv=0 point_id=1 lang=ua",
  ],
  [
    () => api.reservations.getSubcategories({ categoryId: 2 }),
    "GET /api/reservations/subcats besrv=0 category_id=2",
  ],
  [
    () => api.reservations.getDays({ categoryId: 2, year: 2027, month: 3 }),
    "GET /api/reservations/days besrv=0 category_id=2 year=2027 month=3 by anna",
  ],
  [
    () =>
      api.reservations.make({
        categoryId: 2,
        day: "2027-03-05",
        timeFrame: "09:00",
        name: "Jan",
        email: "a@b.pl",
        phone: "600",
      }),
    "once: POST /api/reservations/make by anna | besrv=0 category_id=2 day=2027-03-05 email=a@b.pl name=Jan time_frame=09:00 phone=600",
  ],

  [
    () =>
      api.animals.getPets({
        limit: 10,
        offset: 20,
        categories: ["psy"],
        categoriesAllowed: ["psy", "koty"],
        publishedAt: "2027-03-05",
        dog: true,
        cat: true,
        senior: true,
        female: true,
        male: true,
        ageFrom: 1,
        ageTo: 12,
        small: true,
        medium: true,
        large: true,
        calm: true,
        active: true,
      }),
    "POST /api/pets offset=20 limit=10 published_at=2027-03-05 type[]=pies type[]=kot categories_type[]=Seniorzy do adopcji sex[]=zenska sex[]=meska age_from=1 age_to=12 size[]=małe size[]=średnie size[]=duże activity[]=stateczny activity[]=aktywny by anna | besrv=0 categories[0]=psy categories_allowed[0]=psy categories_allowed[1]=koty",
  ],
  [
    () => api.animals.getPets({ limit: 10, offset: 0, categories: [], categoriesAllowed: [], cat: true }),
    "POST /api/pets offset=0 limit=10 type[]=kot by anna | besrv=0",
  ],
  [
    () => api.animals.getPetsPaged({ limit: 10, offset: 20, category: "psy" }),
    "GET /api/pets/pages besrv=0 limit=10 offset=20 category=psy",
  ],
  [
    () =>
      api.animals.submitAdoption({
        petId: 4,
        personType: "person",
        guardianName: "Jan",
        email: "a@b.pl",
        phone: "600",
        infoOnWebsite: 1,
        allowPublishName: 0,
      }),
    "once: POST /api/pets/4/sendAdoptionForm | besrv=0 person_type=person guardian_name=Jan email=a@b.pl phone=600 info_on_website=1 allow_publish_name=0",
  ],

  [() => api.trees.getCan(), "GET /api/plants/can besrv=0 by anna"],
  [() => api.trees.get(), "GET /api/plants/list besrv=0 my=1 by anna"],
  [() => api.trees.get({ map: true }), "GET /api/plants/list besrv=0 map=1 by anna"],
  [() => api.trees.get({ page: 0, limit: 4 }), "GET /api/plants/list besrv=0 my=1 page=0 limit=4 by anna"],
  [() => api.trees.getTree({ id: 6 }), "GET /api/plants/6 besrv=0"],
  [() => api.trees.getTree({ id: 6, withSession: true }), "GET /api/plants/6 besrv=0 by anna"],
  [() => api.trees.voteTree(6), "once: POST /api/plants/vote/6 by anna | besrv=0"],
  [() => api.trees.deleteTree(6), "GET /api/plants/delete/6 besrv=0 by anna"],
  [
    () => api.trees.make({ description: typed, ...place, address: "Rybacka 3", picture: "/9j+" }),
    `once: POST /api/plants/make by anna | besrv=0 description=${typed} lng=18.25 lat=54.5 address=Rybacka 3 picture1=/9j+`,
  ],
  [
    () => api.trees.addPicture({ id: 6, picture: "/9j+" }),
    "once: POST /api/plants/add_picture/6 by anna | besrv=0 picture1=/9j+",
  ],
];

const form = new FormData();
form.append("file", new File(["a"], "file.jpg", { type: "image/jpeg" }));

const waste: [Call, string][] = [
  [() => api.wastes.getPszok(), "GET /api/wastes/pszok besrv=0"],
  [() => api.wastes.getTypes(), "GET /api/wastes/types besrv=0 ver=2"],
  [
    () => api.wastes.search({ query: typed, page: 2, perPage: 10 }),
    `GET /api/wastes/search besrv=0 query=${typed} page=2 per_page=10`,
  ],
  [() => api.wastes.getAreas(), "GET /api/wastes/areas besrv=0"],
  [() => api.wastes.getScheduleTypes(), "GET /api/wastes/schedule/types besrv=0 adjust_types=1"],
  [() => api.wastes.getScheduleBuildingTypes(), "GET /api/wastes/schedule/building-types besrv=0"],
  [() => api.wastes.getSchedule(), "GET /api/wastes/schedule besrv=0 adjust_types=1"],
  [
    () => api.wastes.getSchedule({ areaId: 1, buildingTypeId: 2, street: typed, buildingNumber: "12A" }),
    `GET /api/wastes/schedule besrv=0 adjust_types=1 area_id=1 building_type_id=2 street=${typed} building_number=12A`,
  ],
  [() => api.wastes.getArea(), "GET /api/wastes/area besrv=0 by anna"],
  [() => api.wastes.setArea(1), "POST /api/wastes/area by anna | besrv=0 area_id=1"],
  [() => api.wastes.getBuildingType(), "GET /api/wastes/building-type besrv=0 by anna"],
  [
    () => api.wastes.setBuildingType(2),
    "POST /api/wastes/building-type by anna | besrv=0 building_type_id=2",
  ],
  [
    () => api.wastes.getSubscriptionType({ scheduleAreaId: 1, buildingTypeId: 2 }),
    "GET /api/wastes/subscription-type besrv=0 schedule_area_id=1 building_type_id=2",
  ],
  [
    () => api.wastes.getSubscriptionStreets(typed),
    `GET /api/wastes/subscribers/streets besrv=0 street_name=${typed}`,
  ],
  [() => api.wastes.getSubscriptionBuildingTypes(), "GET /api/wastes/subscribers/building-types besrv=0"],
  [() => api.wastes.getSubscriptionScheduleTypes(), "GET /api/wastes/subscribers/schedule-types besrv=0"],
  [
    () =>
      api.wastes.checkSubscriptionAddress({
        scheduleAreaId: 1,
        buildingTypeId: 2,
        street: typed,
        buildingNumber: "12A",
      }),
    `GET /api/wastes/subscription-address besrv=0 schedule_area_id=1 building_type_id=2 street=${typed} building_number=12A`,
  ],
  [
    () =>
      api.wastes.subscribeByAddress({
        street: "Rybacka",
        buildingNumber: "3",
        buildingTypeId: 2,
        scheduleTypeIds: [4, 7],
        email: "a@b.pl",
        phone: "600",
      }),
    "once: POST /api/wastes/subscribers/subscribe-by-address | besrv=0 street=Rybacka building_number=3 building_type_id=2 schedule_type_id[0]=4 schedule_type_id[1]=7 email=a@b.pl phone=600",
  ],
  [
    () => api.wastes.unsubscribe({ email: "a@b.pl", phone: "600" }),
    "POST /api/wastes/subscribers/unsubscribe | besrv=0 email=a@b.pl phone=600",
  ],
  [
    () => api.wastes.contact({ name: "Jan", email: "a@b.pl", card: "0001", text: typed }),
    `once: POST /api/wastes/contact | besrv=0 name=Jan email=a@b.pl card=0001 text=${typed}`,
  ],
  [() => api.wastes.getClothesQr(), "GET /api/wastes/clothes-qr besrv=0"],
  [() => api.wastes.getSrodowiskoTypes(), "GET /environment/api/dict/public/issue/types"],
  [() => api.wastes.getSrodowiskoBigWasteTypes(), "GET /environment/api/dict/big-waste-types"],
  [
    () => api.wastes.getSrodowiskoStreets(typed),
    `GET /environment/api/addresses/search-street streetName=${typed}`,
  ],
  [() => api.wastes.getSrodowiskoStatus("A1"), "POST /environment/api/public/issues/check | public_id=A1"],
  [
    () => api.wastes.submitSrodowiskoBigWaste({ name: typed }),
    `once: POST /environment/api/public/issues | {"name":"${typed}"}`,
  ],
  [() => api.wastes.submitSrodowiskoFiles(form), "POST /environment/api/files | file=file.jpg image/jpeg"],
];

const { stops, cars, parkings } = api.transport;

const transport: [Call, string][] = [
  [
    () => api.transport.getZevedRoute({ from: "54.5,18.25", to: "54.6,18.3", extra: "&taxi=true" }),
    `POST cars/planner | params=${encode("?fromPlace=54.5,18.25&toPlace=54.6,18.3&locale=pl&numItineraries=10&taxi=true")} besrv=0`,
  ],
  [
    () => api.transport.logPlanner({ stop: "Żabianka" }),
    `POST buses/log_planner | data=${encode(encode('{"stop":"Żabianka"}'))} besrv=0`,
  ],
  [() => parkings.getInitial(), "GET parkings/initial besrv=0"],
  [() => parkings.getUpdate("k"), "GET parkings/update besrv=0 key=k"],
  [() => cars.getInitial(), "GET cars/initial besrv=0"],
  [() => cars.getUpdate("k"), "GET cars/update besrv=0 key=k"],
  [() => stops.getStop({ stopId: 9, ...place }), "GET buses/stop/9 besrv=0 lat=54.5 lng=18.25"],
  [() => stops.getStop({ stopId: 9, lat: 54.5 }), "GET buses/stop/9 besrv=0"],
  [() => stops.getStopsGroup(3), "GET buses/stops-group/3 besrv=0"],
  [() => stops.getStopsForMap([3, 9]), "GET buses/stops-on-map besrv=0 favorites=3,9"],
  [() => stops.getStopsForMap([]), "GET buses/stops-on-map besrv=0"],
  [() => stops.searchStops(typed), `GET buses/stops-search besrv=0 q=${typed}`],
  [() => stops.searchRoutes(typed), `GET buses/routes-search besrv=0 q=${typed}`],
  [
    () =>
      stops.getStopsForList({
        text: ` ${typed} `,
        favorites: [3],
        agencyId: 5,
        mode: 0,
        page: 0,
        limit: 50,
        needAgencies: true,
      }),
    `GET buses/stops besrv=0 page=0 need_agencies=1 agency_id=5 q=${typed} limit=50`,
  ],
  [
    () =>
      stops.getStopsForList({
        text: "  ",
        favorites: [3, 9],
        mode: 2,
        page: 1,
        limit: false,
        ...place,
        ungrouped: true,
      }),
    "GET buses/stops-ungrouped besrv=0 page=1 lat=54.5 lng=18.25 mode=2 favorites=3,9 limit=false",
  ],
  [
    () => stops.getRoutesForList({ text: " 7 ", mode: 1, page: 0, agencyId: 0, needAgencies: true }),
    "GET buses/routes besrv=0 page=0 q=7 mode=1 agency_id=0 need_agencies=1",
  ],
  [() => stops.getRoutesForList({ text: "", mode: 0, page: 2 }), "GET buses/routes besrv=0 page=2"],
  [() => stops.getRoute({ routeId: 7 }), "GET buses/route/7 besrv=0"],
  [() => stops.getRoute({ routeId: 7, ignoreRealtime: true }), "GET buses/route/7 besrv=0 ignore_rt=1"],
  [
    () => stops.getRoute({ routeId: 7, ignoreCalendar: true, ignoreRealtime: true }),
    "GET buses/route/7 besrv=0 ignore_calendar=1 ignore_rt=1",
  ],
  [
    () => stops.getRouteOnStop({ stopId: 9, routeId: 7, directionId: 0 }),
    "GET buses/route-on-stop besrv=0 stop_id=9 route_id=7 direction_id=0",
  ],
  [() => stops.getRoutesOnStop({ stopId: 9 }), "GET buses/routes-on-stop besrv=0 stop_id=9"],
  [() => stops.getVehiclesOnMap(), "GET buses/gps-positions besrv=0"],
  [() => stops.getVehicleOnMap("t1"), "GET buses/gps-positions besrv=0 trip_id=t1"],
];

const others: [Call, string][] = [
  [() => api.weather.get(), "GET /api/weather/list besrv=0"],
  [() => api.pools.get(), "GET /api/weather/pools besrv=0"],
  [() => api.education.getLectionNameFilter(), "GET /api/education/filter besrv=0"],
  [
    () => api.education.exchangeLibrusCode({ code: "YWI=", redirectUri: "morvikpl://auth" }),
    "GET /api/education/librus_oauth_step_2 besrv=0 redirect_uri=morvikpl://auth code=YWI=",
  ],
  [
    () => api.education.refreshLibrusToken("YWI="),
    "GET /api/education/librus_oauth_refresh besrv=0 refresh_token=YWI=",
  ],
  [
    () => api.translations.translate({ content: "a+b==", vector: "0123456789abcdef" }),
    "POST /api/translate by the translator's token | besrv=0 content=a+b== content2=0123456789abcdef mode=false",
  ],
  [
    () =>
      api.translations.translate({ content: "a", vector: "b", mode: 1, targetLang: "ua", sourceLang: "pl" }),
    "POST /api/translate by the translator's token | besrv=0 content=a content2=b mode=1 lang=ua lang2=pl",
  ],
  [
    () => api.geocode.getCoordsByAddressOSM(`Poland, ${typed}, Poland, `),
    `GET /nominatim/search.php q=${typed}, Poland,  format=jsonv2`,
  ],
  [
    () => api.geocode.getAddressByCoordsOSM(place),
    "GET /nominatim/reverse.php lat=54.5 lon=18.25 format=jsonv2",
  ],
];

/** Requests to the transport server go to its own address with its own token. */
const atTransport = transport.map(([call, request]): [Call, string] => {
  const [head, ...body] = request.split(" | ");
  return [call, [`${head?.replace(" ", " /api/transport/")} by the transport's token`, ...body].join(" | ")];
});

const all = [...account, ...published, ...services, ...waste, ...atTransport, ...others];

test.each(all.map(([call, request]) => [request, call] as const))("%s", async (request, call) => {
  isAnswerLost = true;
  const times = await call().then(
    () => "",
    () => "once: ",
  );
  expect(times + received).toBe(request);
});

/** The operations of a group, and of those in it: "discounts.getList". */
const operationsOf = ([group, members]: [string, unknown]): string[] =>
  typeof members !== "object" || !members
    ? []
    : Object.entries(members).flatMap(([name, member]) =>
        typeof member === "function" ? `${group}.${name}` : operationsOf([name, member]),
      );

test("no request is missing here", () => {
  const listed = all.map(([call]) => String(call)).join();
  const missing = Object.entries(api)
    .flatMap(operationsOf)
    .filter((name) => !listed.includes(`${name}(`));
  // These give an address, or are what other requests are made of.
  expect(missing).toEqual([
    ...["urls.startupInfo", "urls.statics", "urls.agreements"],
    ...["transport.get", "transport.post", "geocode.getNominatimConfig"],
  ]);
});

test("a guest's requests have no session", async () => {
  Object.assign(Common, { key: null, token: null });
  const requests = [];
  for (const call of [
    () => api.cards.getPerson(),
    () => api.fillings.getList({ page: 0 }),
    () => api.contact.submitBugReport(bug),
    () => api.pushes.getSettings(),
    () => api.quiz.get(),
  ]) {
    await call();
    requests.push(received);
  }
  expect(requests).toEqual([
    "GET /api/cards/person besrv=0 tmp=1",
    "GET /api/fillings/list besrv=0 my=0 category= page=0",
    "POST /api/bugreport/submit | besrv=0 email=a@b.pl report_type=1 section=2 subsection=3 text=t set_agreement_v2=false",
    "POST /api/contents/notifications/get_push_settings | besrv=0 platform=expo registration_id=phone",
    expect.stringMatching(/^GET \/api\/quiz\/ besrv=0 installation_id=[0-9a-f]{32}$/),
  ]);
});

test("asking only for an address sends nothing", () => {
  expect(api.contents.urls.startupInfo({ statics: true, agreements: true })).toBe(
    `${settings.api}/contents/startup_ex?besrv=0&card_states=1&texts_versions=1&statics=1&agreements=1&langs=pl,ua`,
  );
  expect(received).toBe("");
});
