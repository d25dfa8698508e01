import { encode } from "js-base64";
import { afterAll, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { Common, settings } from "@/common";
import { ApiClient } from ".";

const by: Record<string, string> = {
  "Bearer anna": " by anna",
  [`Bearer ${settings.translationToken}`]: " by the translator's token",
  [`Bearer ${settings.transportToken}`]: " by the transport's token",
};

/** What the server has received: the method, the path, each parameter, then who asks; the body's fields after a bar. */
let received: string;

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
  return Response.json({});
}

const api = new ApiClient();
const s = "Screen";

beforeAll(() => {
  const fetchFile = globalThis.fetch;
  vi.stubGlobal("fetch", (url: string, init?: RequestInit) => (init ? receive(url, init) : fetchFile(url)));
});
beforeEach(() => {
  received = "";
  Object.assign(Common, {
    key: "K",
    token: "anna",
    pushToken: "phone",
    checkConnectivity: (online: () => unknown) => online(),
  });
});
afterAll(() => vi.unstubAllGlobals());

type Call = () => unknown;

const place = [54.5, 18.25] as const;
const typed = "A&B=C #1 +ł";
const photo = "data:image/jpeg;base64,/9j/4AA+";

const account: [Call, string][] = [
  [
    () => api.auth.check(s, "44051401359", true, "600100200", "a@b.pl", "x&y", "x&y"),
    "POST /api/users/checkmulti | besrv=0 pesel=44051401359 is_child=1 phone=600100200 email=a@b.pl password=x&y repeat_password=x&y",
  ],
  [
    () => api.auth.check(s, false, true, false, "a@b.pl"),
    "POST /api/users/checkmulti | besrv=0 email=a@b.pl",
  ],
  [() => api.auth.checkPassword(s, "p"), "POST /api/check_password by anna | besrv=0 password=p"],
  [() => api.auth.resetPassword(s, "a@b.pl"), "POST /api/users/reset | besrv=0 email=a@b.pl"],
  [() => api.auth.login(s, "a@b.pl", "p"), "POST /api/login | besrv=0 email=a@b.pl password=p ttl=31536000"],
  [
    () => api.auth.completeResetPassword(s, "a@b.pl", "p", "q", "123"),
    "POST /api/users/resetcomplete | besrv=0 email=a@b.pl password=p repeat_password=q pin=123",
  ],
  [
    () => api.auth.registerFamily(s, { name: typed }),
    `POST /api/users/register/family | besrv=0 packed={"name":"${typed}"}`,
  ],
  [
    () => api.auth.register(s, { name: typed, phone: "1" }),
    `POST /api/users/register | besrv=0 name=${typed} phone=1`,
  ],
  [
    () => api.auth.registerFamilyMembers(s, [{ id: 1 }]),
    'POST /api/users/register/family/members by anna | besrv=0 packed=[{"id":1}]',
  ],
  [() => api.cards.getPerson(s), "GET /api/cards/person besrv=0 tmp=1 by anna"],
  [
    () => api.cards.getPerson(s, 7, true, true, true, "ua"),
    "GET /api/cards/person besrv=0 tmp=1 person_id=7 benefits_history=1 requests_history=1 agreements=1 lang=ua by anna",
  ],
  [
    () => api.cards.changePassword(s, 7, "a@b.pl", "old", "new"),
    "POST /api/cards/password by anna | besrv=0 email=a@b.pl ttl=0 old_password=old new_password=new person_id=7",
  ],
  [
    () => api.cards.changePersonAddress(s, 7, typed, "4", "Morvik", "12", "81-034", "600"),
    `POST /api/cards/address by anna | besrv=0 person_id=7 address_street=${typed} address_apartment_nr=4 address_city=Morvik address_nr=12 address_postcode=81-034 phone=600 need_set_phone=1`,
  ],
  [
    () => api.cards.changePersonAddress(s, 7, "Rybacka", "", "Morvik", "12", "81-034"),
    "POST /api/cards/address by anna | besrv=0 person_id=7 address_street=Rybacka address_apartment_nr= address_city=Morvik address_nr=12 address_postcode=81-034",
  ],
  [
    () => api.cards.getPersonAgreements(s, 7),
    "GET /api/cards/agreements besrv=0 only_flags=1 person_id=7 by anna",
  ],
  [() => api.cards.setPersonAgreement(s, 3), "POST /api/cards/agreement by anna | besrv=0 id=3 person_id="],
  [() => api.cards.getPersonInterests(s), "GET /api/cards/person/interests besrv=0 by anna"],
  [
    () => api.cards.setPersonInterest(s, "6,8", true, 7),
    "POST /api/cards/person/interests by anna | besrv=0 interests=6,8 agreement=1 person_id=7",
  ],
  [() => api.cards.getPoints(s, 7), "GET /api/cards/points besrv=0 tmp=1 person_id=7 by anna"],
  [
    () => api.cards.getFamilyMembers(s, true, false, true),
    "GET /api/cards/familymembers besrv=0 need_photos=1 need_invites=1 by anna",
  ],
  [() => api.cards.getJTRQRSVG(s), "GET /api/cards/jtr_ticket_qr_code_detailed_svg besrv=0 by anna"],
  [() => api.cards.getPartner(s, 5, "ua"), "GET /api/partners/5 besrv=0 lang=ua"],
  [() => api.cards.getPartner(s, 5), "GET /api/partners/5 besrv=0"],
  [
    () => api.cards.getPartners(s, typed, 2, true, false, 4, false, [3, 9], 1, 10, "pl"),
    `GET /api/partners/listex besrv=0 discountType=2 top30=1 query=${typed} order=false district=4 category=false likedToSortWith=3,9 page=1 limit=10 lang=pl`,
  ],
  [
    () => api.cards.getPartners(s, "", 0, false, 1, 0, 6, false, 0, 0),
    "GET /api/partners/listex besrv=0 discountType=0 top30=0 order=1 district=0 category=6 page=0 limit=0",
  ],
  [
    () =>
      api.cards.submitRequest(
        s,
        7,
        photo,
        true,
        false,
        true,
        false,
        true,
        false,
        true,
        2,
        true,
        false,
        true,
        false,
      ),
    `POST /api/cards/submit by anna | besrv=0 person_id=7 photo-uri=${photo} program0=1 program1=0 program2=1 program3=0 jtr_ticket=1 program5=0 program6=1 point_id=2 reason1=true reason2=false reason3=true reason4=false`,
  ],
  [() => api.cards.detachFamilyMember(s, 7), "POST /api/cards/detach by anna | besrv=0 person_id=7"],
  [() => api.cards.resignFamily(s), "POST /api/cards/resignfamily by anna | besrv=0"],
  [
    () => api.cards.cancelRequest(s, 2, 7),
    "POST /api/cards/cancel by anna | besrv=0 request_id=2 person_id=7",
  ],
  [
    () => api.cards.makeChildAccount(s, "a@b.pl", "p", 7),
    "POST /api/cards/makechildacc by anna | besrv=0 email=a@b.pl password=p person_id=7",
  ],
  [() => api.cards.welcomeAdult(s, "a@b.pl"), "POST /api/cards/welcomeadult by anna | besrv=0 email=a@b.pl"],
  [
    () => api.cards.invitations.cancelInvitation(s, "h"),
    "POST /api/users/cancelinvitation by anna | besrv=0 hash=h",
  ],
  [
    () => api.cards.invitations.resendInvitation(s, "h"),
    "POST /api/users/resendinvitation by anna | besrv=0 hash=h",
  ],
  [
    () => api.cards.discounts.receiveCoupon(s, 3, 7),
    "GET /api/discounts/receivecoupon besrv=0 benefit_id=3 person_id=7 by anna",
  ],
  [
    () => api.cards.discounts.isCouponAvailable(s, 3, 7),
    "GET /api/discounts/iscouponavailable besrv=0 benefit_id=3 person_id=7 by anna",
  ],
  [
    () => api.cards.discounts.getList(s, "", 0, false, false, false, false),
    "GET /api/discounts/listex besrv=0 query= discountType=0 top30=0 order=false district=false category=false page=0 limit=10",
  ],
  [
    () => api.cards.discounts.getList(s, typed, 1, true, 2, 3, 4, 7, "3,9", 1, 5, "ua"),
    `GET /api/discounts/listex besrv=0 query=${typed} discountType=1 top30=1 order=2 district=3 category=4 person_id=7 likedToSortWith=3,9 page=1 limit=5 lang=ua by anna`,
  ],
  [() => api.pit.info(s), "GET /api/pit/info besrv=0"],
  [() => api.pit.points(s), "GET /api/pit/stationary-verification-points besrv=0"],
  [
    () => api.pit.requestStatus(s, 7, 2),
    "GET /api/pit/verification-requests/status besrv=0 person_id=7 card_request_id=2 by anna",
  ],
  [
    () => api.pit.cancelRequest(s, 7, 2),
    "POST /api/pit/verification-requests/cancel by anna | besrv=0 person_id=7 card_request_id=2",
  ],
  [
    () => api.pit.submitRequest(s, 7, 2, "stationary", null, null, []),
    "POST /api/pit/verification-requests by anna | besrv=0 person_id=7 card_request_id=2 type=stationary online_type= reference_number=",
  ],
  [
    () =>
      api.pit.submitRequest(s, 7, 2, "online", "file_attachment", null, [
        { uri: "data:application/pdf,a", mimeType: "application/pdf", name: "pit 37.pdf" },
        { uri: "data:image/png,b", mimeType: "image/png", name: "upo.png" },
      ]),
    "POST /api/pit/verification-requests by anna | person_id=7 card_request_id=2 type=online online_type=file_attachment files[0]=pit 37.pdf application/pdf files[1]=upo.png image/png",
  ],
  [() => api.sundaySubscr.countries(s), "GET /api/parking-zones/vehicle-countries besrv=0 by anna"],
  [
    () => api.sundaySubscr.platesInfo(s, 7),
    "GET /api/parking-zones/get-vehicle-plates/info besrv=0 person_id=7 by anna",
  ],
  [
    () => api.sundaySubscr.plates(s, 7),
    "GET /api/parking-zones/get-vehicle-plates besrv=0 person_id=7 by anna",
  ],
  [
    () => api.sundaySubscr.submitPlate(s, 7, "GMO 12AB", "PL"),
    "POST /api/parking-zones/save-vehicle-plates by anna | besrv=0 person_id=7 plate_number=GMO 12AB country_code=PL start_date= end_date=",
  ],
];

const published: [Call, string][] = [
  [
    () => api.contents.getStartupInfoEx(false, true, false),
    "GET /api/contents/startup_ex besrv=0 card_states=1 texts_versions=1 statics=1 langs=pl,ua",
  ],
  [() => api.contents.getStatics(false), "GET /api/contents/statics besrv=0 langs=pl,ua"],
  [() => api.contents.getAgreements(false), "GET /api/contents/agreements besrv=0 langs=pl,ua"],
  [
    () => api.contents.getCategoryBySlug(s, "faq/../x?y"),
    "GET /api/contents/category_by_slug_alt/faq/../x?y besrv=0",
  ],
  [() => api.contents.getPosts(s, [4, 5]), "GET /api/contents/posts besrv=0 ids=4,5 langs=pl"],
  [
    () => api.contents.getPosts(s, "4,5", 2, true, "ua"),
    "GET /api/contents/posts besrv=0 ids=4,5 page=2 basic=1 langs=ua",
  ],
  [
    () => api.contents.getPostsForCategory(s, 7205),
    "GET /api/contents/posts/category/7205 besrv=0 limit=10 page=0 langs=pl",
  ],
  [() => api.contents.getAlerts(s), "GET /api/contents/alerts besrv=0 limit=10 langs=pl"],
  [
    () => api.contents.getNewestPosts(s, "1,2", 2, "ua"),
    "GET /api/contents/newest/1,2 besrv=0 quality=2 limit=10 langs=ua",
  ],
  [() => api.events.getEvents(s, "1,2"), "GET /api/contents/events_posts besrv=0 ids=1,2 langs=pl"],
  [
    () => api.events.getList(s, "05.03.2027", 0, 1, "ua"),
    "GET /api/events/list/05.03.2027/0/1 besrv=0 langs=ua",
  ],
  [() => api.eto.getCategories(s), "GET /api/contents/eto_categories besrv=0"],
  [
    () => api.eto.submit(s, "a@b.pl", 9),
    "POST /api/contents/send_eto_link | besrv=0 email=a@b.pl content_id=9",
  ],
  [
    () => api.pushes.getSettings(false),
    "POST /api/contents/notifications/get_push_settings by anna | besrv=0 platform=expo registration_id=phone",
  ],
  [
    () => api.pushes.register(false, { platform: "expo", alerts: "1" }),
    "POST /api/contents/notifications/register by anna | besrv=0 platform=expo alerts=1",
  ],
  [
    () => api.pushes.onLogin(false, { alerts: "1" }),
    "POST /api/contents/notifications/onlogin by anna | besrv=0 alerts=1",
  ],
  [
    () => api.pushes.unregister(false, { alerts: "1" }),
    "POST /api/contents/notifications/unregister by anna | besrv=0 alerts=1",
  ],
  [
    () => api.contact.submitBugReport(s, "a@b.pl", 1, 2, 3, typed, [photo, null, "c", "", "", "", "seventh"]),
    `POST /api/bugreport/submit by anna | besrv=0 email=a@b.pl report_type=1 section=2 subsection=3 text=${typed} set_agreement_v2=false photo-uri1=${photo} photo-uri3=c`,
  ],
  [
    () => api.contact.submit(s, "a@b.pl", "Jan", "", "600", "Park", typed, 1),
    `POST /api/guest/contact by anna | besrv=0 email=a@b.pl name=Jan firm= phone=600 subject=Park text=${typed} set_agreement_v2=1`,
  ],
  [() => api.poll.get(s), "POST /api/contents/poll by anna | besrv=0"],
  [() => api.poll.vote(s, '{"1":[2]}'), 'POST /api/contents/poll/vote by anna | besrv=0 votes={"1":[2]}'],
  [() => api.quiz.get(s), "GET /api/quiz/ besrv=0 by anna"],
  [() => api.quiz.vote(s, 1, 2, 3), "GET /api/quiz/vote besrv=0 quiz_id=1 question_id=2 answer_id=3 by anna"],
  [() => api.quiz.results(s, 1), "GET /api/quiz/results besrv=0 quiz_id=1 by anna"],
  [() => api.wspiera.getCategories(s), "GET /api/morvik_support/category besrv=0"],
  [() => api.wspiera.getTasksForCategory(s, 2), "GET /api/morvik_support/task_category besrv=0 category=2"],
  [() => api.wspiera.getInformation(s, 2), "GET /api/morvik_support/information besrv=0 information=2"],
  [() => api.wspiera.getInstitution(s, 2), "GET /api/morvik_support/institution besrv=0 institution=2"],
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
  [() => api.fillings.delete(s, 8), "GET /api/fillings/delete besrv=0 id=8 by anna"],
  [() => api.fillings.getSubcategories(s), "GET /api/fillings/subcategories besrv=0"],
  [() => api.fillings.getLeftToSubmit(s), "GET /api/fillings/left_to_submit besrv=0 by anna"],
  [
    () => api.fillings.preAdd(s, 5, 51, ...place, typed),
    `POST /api/fillings/dopreadd by anna | besrv=0 category_id=5 rodzaj_id=51 lng=18.25 lat=54.5 address=${typed}`,
  ],
  [
    () => api.fillings.addPicture(s, 8, 2, "/9j+"),
    "POST /api/fillings/addpictures by anna | besrv=0 id=8 picture2=/9j+",
  ],
  [
    () => api.fillings.completeAdd(s, 8, typed),
    `POST /api/fillings/completewithpictures by anna | besrv=0 id=8 text=${typed}`,
  ],

  [() => api.children.getDays(s, 7), "GET /api/kindergarten/days besrv=0 person_id=7 by anna"],
  [
    () => api.children.getDay(s, 7, "2027-03-05"),
    "POST /api/kindergarten/day by anna | besrv=0 person_id=7 date=2027-03-05",
  ],
  [
    () => api.children.getEvents(s, "03", 2027, 7),
    "GET /api/kindergarten/events besrv=0 month=03 year=2027 child_id=7 by anna",
  ],
  [() => api.children.getPermissions(s, 7), "GET /api/kindergarten/permissions besrv=0 child_id=7 by anna"],
  [
    () => api.children.addPermission(s, 7, "Jan", "Maj", "44051401359", "ABC 1"),
    "POST /api/kindergarten/permissions by anna | besrv=0 child_id=7 firstname=Jan lastname=Maj pesel=44051401359 card_number=ABC 1",
  ],
  [
    () => api.children.deletePermission(s, 7, 3),
    "GET /api/kindergarten/deletepermissions besrv=0 child_id=7 permission_id=3 by anna",
  ],

  [() => api.reservations.getPoints(s), "GET /api/reservations/points besrv=0"],
  [() => api.reservations.getCategories(s, 1, "ua"), "GET /api/reservations/cats besrv=0 point_id=1 lang=ua"],
  [() => api.reservations.getSubcategories(s, 2), "GET /api/reservations/subcats besrv=0 category_id=2"],
  [
    () => api.reservations.getDays(s, 2, 2027, 3),
    "GET /api/reservations/days besrv=0 category_id=2 year=2027 month=3 by anna",
  ],
  [
    () => api.reservations.make(s, 2, "2027-03-05", "a@b.pl", "Jan", "09:00", "600"),
    "POST /api/reservations/make by anna | besrv=0 category_id=2 day=2027-03-05 email=a@b.pl name=Jan time_frame=09:00 phone=600",
  ],

  [
    () =>
      api.animals.getPets(
        s,
        10,
        20,
        ["psy"],
        ["psy", "koty"],
        "2027-03-05",
        true,
        true,
        true,
        true,
        true,
        1,
        12,
        true,
        true,
        true,
        true,
        true,
      ),
    "POST /api/pets offset=20 limit=10 published_at=2027-03-05 type[]=pies type[]=kot categories_type[]=Seniorzy do adopcji sex[]=zenska sex[]=meska age_from=1 age_to=12 size[]=małe size[]=średnie size[]=duże activity[]=stateczny activity[]=aktywny by anna | besrv=0 categories[0]=psy categories_allowed[0]=psy categories_allowed[1]=koty",
  ],
  [
    () =>
      api.animals.getPets(
        s,
        10,
        0,
        [],
        [],
        false,
        false,
        true,
        false,
        false,
        false,
        false,
        false,
        false,
        false,
        false,
        false,
        false,
      ),
    "POST /api/pets offset=0 limit=10 type[]=kot by anna | besrv=0",
  ],
  [
    () => api.animals.getPetsPaged(s, 10, 20, "psy"),
    "GET /api/pets/pages besrv=0 limit=10 offset=20 category=psy",
  ],
  [
    () => api.animals.submitAdoption(s, 4, "person", "Jan", "a@b.pl", "600", 1, 0),
    "POST /api/pets/4/sendAdoptionForm | besrv=0 person_type=person guardian_name=Jan email=a@b.pl phone=600 info_on_website=1 allow_publish_name=0",
  ],

  [() => api.trees.getCan(s), "GET /api/plants/can besrv=0 by anna"],
  [() => api.trees.get(s), "GET /api/plants/list besrv=0 my=1 by anna"],
  [() => api.trees.get(s, 1), "GET /api/plants/list besrv=0 map=1 by anna"],
  [() => api.trees.get(s, 0, 0, 4), "GET /api/plants/list besrv=0 my=1 page=0 limit=4 by anna"],
  [() => api.trees.getTree(s, 6), "GET /api/plants/6 besrv=0"],
  [() => api.trees.getTree(s, 6, true), "GET /api/plants/6 besrv=0 by anna"],
  [() => api.trees.voteTree(s, 6), "POST /api/plants/vote/6 by anna | besrv=0"],
  [() => api.trees.deleteTree(s, 6), "GET /api/plants/delete/6 besrv=0 by anna"],
  [
    () => api.trees.make(s, typed, 18.25, 54.5, "Rybacka 3", "/9j+"),
    `POST /api/plants/make by anna | besrv=0 description=${typed} lng=18.25 lat=54.5 address=Rybacka 3 picture1=/9j+`,
  ],
  [
    () => api.trees.addPicture(s, 6, "/9j+"),
    "POST /api/plants/add_picture/6 by anna | besrv=0 picture1=/9j+",
  ],
];

const form = new FormData();
form.append("file", new File(["a"], "file.jpg", { type: "image/jpeg" }));

const waste: [Call, string][] = [
  [() => api.wastes.getPszok(s), "GET /api/wastes/pszok besrv=0"],
  [() => api.wastes.getTypes(s), "GET /api/wastes/types besrv=0 ver=2"],
  [
    () => api.wastes.search(s, typed, 2, 10),
    `GET /api/wastes/search besrv=0 query=${typed} page=2 per_page=10`,
  ],
  [() => api.wastes.getAreas(s), "GET /api/wastes/areas besrv=0"],
  [() => api.wastes.getScheduleTypes(s), "GET /api/wastes/schedule/types besrv=0 adjust_types=1"],
  [() => api.wastes.getScheduleBuildingTypes(s), "GET /api/wastes/schedule/building-types besrv=0"],
  [() => api.wastes.getSchedule(s), "GET /api/wastes/schedule besrv=0 adjust_types=1"],
  [
    () => api.wastes.getSchedule(s, 1, 2, typed, "12A"),
    `GET /api/wastes/schedule besrv=0 adjust_types=1 area_id=1 building_type_id=2 street=${typed} building_number=12A`,
  ],
  [() => api.wastes.getArea(s), "GET /api/wastes/area besrv=0 by anna"],
  [() => api.wastes.setArea(s, 1), "POST /api/wastes/area by anna | besrv=0 area_id=1"],
  [() => api.wastes.getBuildingType(s), "GET /api/wastes/building-type besrv=0 by anna"],
  [
    () => api.wastes.setBuildingType(s, 2),
    "POST /api/wastes/building-type by anna | besrv=0 building_type_id=2",
  ],
  [
    () => api.wastes.getSubscriptionType(s, 1, 2),
    "GET /api/wastes/subscription-type besrv=0 schedule_area_id=1 building_type_id=2",
  ],
  [
    () => api.wastes.getSubscriptionStreets(s, typed),
    `GET /api/wastes/subscribers/streets besrv=0 street_name=${typed}`,
  ],
  [() => api.wastes.getSubscriptionBuildingTypes(s), "GET /api/wastes/subscribers/building-types besrv=0"],
  [() => api.wastes.getSubscriptionScheduleTypes(s), "GET /api/wastes/subscribers/schedule-types besrv=0"],
  [
    () => api.wastes.checkSubscriptionAddress(s, 1, 2, typed, "12A"),
    `GET /api/wastes/subscription-address besrv=0 schedule_area_id=1 building_type_id=2 street=${typed} building_number=12A`,
  ],
  [
    () => api.wastes.subscribeByAddress(s, "Rybacka", "3", 2, 4, "a@b.pl", "600"),
    "POST /api/wastes/subscribers/subscribe-by-address | besrv=0 street=Rybacka building_number=3 building_type_id=2 schedule_type_id=4 email=a@b.pl phone=600",
  ],
  [
    () => api.wastes.unsubscribe(s, "a@b.pl", "600"),
    "POST /api/wastes/subscribers/unsubscribe | besrv=0 email=a@b.pl phone=600",
  ],
  [
    () => api.wastes.contact(s, "Jan", "a@b.pl", "0001", typed),
    `POST /api/wastes/contact | besrv=0 name=Jan email=a@b.pl card=0001 text=${typed}`,
  ],
  [() => api.wastes.getClothesQr(s), "GET /api/wastes/clothes-qr besrv=0"],
  [() => api.wastes.getSrodowiskoTypes(s), "GET /environment/api/dict/public/issue/types"],
  [() => api.wastes.getSrodowiskoBigWasteTypes(s), "GET /environment/api/dict/big-waste-types"],
  [
    () => api.wastes.getSrodowiskoStreets(s, typed),
    `GET /environment/api/addresses/search-street streetName=${typed}`,
  ],
  [() => api.wastes.getSrodowiskoStatus(s, "A1"), "POST /environment/api/public/issues/check | public_id=A1"],
  [
    () => api.wastes.submitSrodowiskoBigWaste(s, { name: typed }),
    `POST /environment/api/public/issues | {"name":"${typed}"}`,
  ],
  [() => api.wastes.submitSrodowiskoFiles(s, form), "POST /environment/api/files | file=file.jpg image/jpeg"],
];

const { stops, cars, parkings } = api.transport;

const transport: [Call, string][] = [
  [
    () => api.transport.getZevedRoute(s, "54.5,18.25", "54.6,18.3", "&taxi=true"),
    `POST cars/planner | params=${encode("?fromPlace=54.5,18.25&toPlace=54.6,18.3&locale=pl&numItineraries=10&taxi=true")} besrv=0`,
  ],
  [
    () => api.transport.logPlanner(s, { stop: "Żabianka" }),
    `POST buses/log_planner | data=${encode(encode('{"stop":"Żabianka"}'))} besrv=0`,
  ],
  [() => parkings.getInitial(s), "GET parkings/initial besrv=0"],
  [() => parkings.getUpdate(s, "k"), "GET parkings/update besrv=0 key=k"],
  [() => cars.getInitial(s), "GET cars/initial besrv=0"],
  [() => cars.getUpdate(s, "k"), "GET cars/update besrv=0 key=k"],
  [() => stops.getStop(s, 9, ...place), "GET buses/stop/9 besrv=0 lat=54.5 lng=18.25"],
  [() => stops.getStop(s, 9, 54.5), "GET buses/stop/9 besrv=0"],
  [() => stops.getStopsGroup(s, 3), "GET buses/stops-group/3 besrv=0"],
  [() => stops.getStopsForMap(s, [3, 9]), "GET buses/stops-on-map besrv=0 favorites=3,9"],
  [() => stops.getStopsForMap(s, []), "GET buses/stops-on-map besrv=0"],
  [() => stops.searchStops(s, typed), `GET buses/stops-search besrv=0 q=${typed}`],
  [() => stops.searchRoutes(s, typed), `GET buses/routes-search besrv=0 q=${typed}`],
  [
    () => stops.getStopsForList(s, ` ${typed} `, [3], 5, 0, 0, 50, false, false, true),
    `GET buses/stops besrv=0 page=0 need_agencies=1 agency_id=5 q=${typed} limit=50`,
  ],
  [
    () => stops.getStopsForList(s, "  ", [3, 9], false, 2, 1, false, ...place, false, true),
    "GET buses/stops-ungrouped besrv=0 page=1 lat=54.5 lng=18.25 mode=2 favorites=3,9 limit=false",
  ],
  [
    () => stops.getRoutesForList(s, " 7 ", 1, 0, 0, true),
    "GET buses/routes besrv=0 page=0 q=7 mode=1 agency_id=0 need_agencies=1",
  ],
  [() => stops.getRoutesForList(s, "", 0, 2), "GET buses/routes besrv=0 page=2"],
  [() => stops.getRoute(s, 7), "GET buses/route/7 besrv=0"],
  [() => stops.getRoute(s, 7, false, true), "GET buses/route/7 besrv=0 ignore_rt=1"],
  [() => stops.getRoute(s, 7, true, true), "GET buses/route/7 besrv=0 ignore_calendar=1 ignore_rt=1"],
  [
    () => stops.getRouteOnStop(s, 9, 7, 0),
    "GET buses/route-on-stop besrv=0 stop_id=9 route_id=7 direction_id=0",
  ],
  [() => stops.getRoutesOnStop(s, 9), "GET buses/routes-on-stop besrv=0 stop_id=9"],
  [() => stops.getVehiclesOnMap(s), "GET buses/gps-positions besrv=0"],
  [() => stops.getVehicleOnMap(s, "t1"), "GET buses/gps-positions besrv=0 trip_id=t1"],
];

const others: [Call, string][] = [
  [() => api.weather.get(s), "GET /api/weather/list besrv=0"],
  [() => api.pools.get(s), "GET /api/weather/pools besrv=0"],
  [() => api.education.getLectionNameFilter(false), "GET /api/education/filter besrv=0"],
  [
    () => api.translations.translate(s, "a+b==", "0123456789abcdef"),
    "POST /api/translate by the translator's token | besrv=0 content=a+b== content2=0123456789abcdef mode=false",
  ],
  [
    () => api.translations.translate(s, "a", "b", 1, "ua", "pl"),
    "POST /api/translate by the translator's token | besrv=0 content=a content2=b mode=1 lang=ua lang2=pl",
  ],
  [
    () => api.geocode.getCoordsByAddressOSM(s, `Poland, ${typed}, Poland, `),
    `GET /nominatim/search.php q=${typed}, Poland,  format=jsonv2`,
  ],
  [
    () => api.geocode.getAddressByCoordsOSM(s, ...place),
    "GET /nominatim/reverse.php lat=54.5 lon=18.25 format=jsonv2",
  ],
];

/** All that the transport server gets has its address and its token. */
const atTransport = transport.map(([call, request]): [Call, string] => {
  const [head, ...body] = request.split(" | ");
  return [call, [`${head?.replace(" ", " /api/transport/")} by the transport's token`, ...body].join(" | ")];
});

const all = [...account, ...published, ...services, ...waste, ...atTransport, ...others];

test.each(all.map(([call, request]) => [request, call] as const))("%s", async (request, call) => {
  await call();
  expect(received).toBe(request);
});

test("whoever isn't signed in asks without a session", async () => {
  Object.assign(Common, { key: null, token: null });
  const requests = [];
  for (const call of [
    () => api.cards.getPerson(s),
    () => api.fillings.getList({ page: 0 }),
    () => api.contact.submitBugReport(s, "a@b.pl", 1, 2, 3, "t", []),
    () => api.pushes.getSettings(false),
    () => api.quiz.get(s),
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

test("a request that is only named isn't sent", () => {
  expect(api.contents.getStartupInfoEx(false, true, true, true)).toBe(
    `${settings.api}/contents/startup_ex?besrv=0&card_states=1&texts_versions=1&statics=1&agreements=1&langs=pl,ua`,
  );
  expect(received).toBe("");
});
