import { randomInt } from "node:crypto";
import { type Context, Hono } from "hono";
import { DateTime } from "luxon";
import type { CouponState } from "@/card/benefits/discounts/discount";
import { businesses } from "./data/partners";
import { districts, morvik, toDegrees } from "./morvik";
import type { People } from "./people";
import { picture } from "./pictures";
import { plain } from "./plain";

type Partner = ReturnType<typeof settle>[number];
type Discount = Partner["benefits"][number];

/** The places of the card's partners. */
const partnerDistricts = districts.slice(0, 16);

/** Puts the partners into houses. Every sixth shares the house of the one before: a shopping centre. */
function settle(origin: string) {
  const places = partnerDistricts.map(({ id }) =>
    morvik().houses.filter(({ district, street }) => street && district.id === id),
  );
  const houseFor = (number: number) => {
    const houses = places[number % places.length] ?? [];
    return houses[(number * 37) % houses.length];
  };
  return businesses.map((business, index) => {
    const id = index + 1;
    const house = houseFor(index % 6 === 5 ? index - 1 : index);
    if (!house) throw new Error("There is no house for a partner");
    const isOnline = !business.hours;
    const { latitude, longitude } = toDegrees(house.at);
    const image = (number: number) => `${origin}/www${picture(business.sign, number)}`;
    const phone = `58 ${600 + (id % 90)} ${10 + (id % 80)} ${10 + ((id * 7) % 80)}`;
    // Some phone numbers are only in the description.
    const isPhoneInText = id % 7 === 0;
    return {
      id,
      name: business.name,
      address: isOnline ? "" : `ul. ${house.street} ${house.number}, Morvik`,
      district: house.district.name,
      categories: [String(business.category)],
      stripped: business.about,
      description: `<p>${business.about}</p><p>Zapytaj o zniżkę przed zapłatą.${isPhoneInText ? `<br>Tel. ${phone}<br>` : ""}</p>`,
      lat: isOnline ? null : latitude.toFixed(6),
      lng: isOnline ? null : longitude.toFixed(6),
      is_open_24_7: isOnline ? "1" : "0",
      hours: Object.fromEntries(
        (business.hours ?? []).flatMap((times, day) =>
          times ? [[`${day + 1}_from`, times[0]] as const, [`${day + 1}_to`, times[1]] as const] : [],
        ),
      ),
      primary_image: id % 9 === 0 ? "" : image(id),
      logo: image(0),
      gallery: id % 5 === 0 ? [] : [id, id + 1, id + 2].map((number) => ({ name: image(number) })),
      phone: isPhoneInText ? "" : phone,
      www: id % 4 === 0 ? "" : `partner${id}.morvik.example`,
      email: id % 3 === 0 ? "" : `kontakt@partner${id}.morvik.example`,
      pricelist_url: id % 2 === 0 ? "" : `https://partner${id}.morvik.example/cennik`,
      benefits: business.offers.map(({ text, rules = "", hasCoupon, ...offer }, number) => ({
        ...offer,
        id: id * 10 + number,
        hasCoupon,
        stripped: text,
        description: `<p>${text}</p>`,
        description_ex: `<p>${text}</p>`,
        rules: rules && `<p>${rules}</p>`,
        rules_stripped: rules,
        not_expiring: id % 3 === 0 ? 0 : 1,
        expires_at:
          id % 3 === 0 ? DateTime.now().endOf("year").plus({ months: 3 }).toFormat("yyyy-MM-dd") : "",
        phone: "",
      })),
    };
  });
}

/** In per cent; free offers count as 100. */
const worthOf = ({ discount }: Discount) =>
  discount === "Za darmo" ? 100 : Number(discount.replace("%", "")) || 0;

/** Ranges of discounts, by the number that the app sends. */
const sizes: Record<string, (value: number) => boolean> = {
  1: (value) => value === 100,
  2: (value) => value >= 5 && value < 20,
  3: (value) => value >= 20 && value <= 30,
  4: (value) => value > 30,
};

/** The partners of the resident card, and their discounts. */
export class Partners {
  private kept?: Partner[];
  /** The codes that a resident got for a discount, the newest last, with their day. */
  readonly codes = new Map<string, { code: string; day: string }[]>();

  constructor(private readonly people: People) {}

  private all(c: Context): Partner[] {
    this.kept ??= settle(new URL(c.req.url).origin);
    return this.kept;
  }

  routes() {
    const api = new Hono();
    api.get("/partners/listex", (c) => {
      const { page = "0", limit = "0" } = c.req.query();
      const found = this.find(c);
      const size = Number(limit) || found.length;
      return c.json({ partners: found.slice(size * Number(page), size * (Number(page) + 1)).map(briefly) });
    });
    api.get("/partners/:id", (c) => {
      const partner = this.all(c).find(({ id }) => String(id) === c.req.param("id"));
      return c.json({ partner: partner ? [partner] : [] });
    });
    api.get("/discounts/listex", (c) => {
      const { page = "0", person_id, top30 } = c.req.query();
      if (page !== "0") return c.json({ discounts: [] });
      const isWanted = sizes[c.req.query("discountType") ?? ""] ?? (() => true);
      const discounts = this.find(c).flatMap(({ benefits, ...partner }) =>
        benefits
          .filter((discount) => isWanted(worthOf(discount)))
          .map((discount) => ({
            ...discount,
            ...fieldsOf(partner),
            ...(person_id && { coupon: this.couponOf(c, discount) }),
          })),
      );
      const best = () => discounts.sort((a, b) => worthOf(b) - worthOf(a)).slice(0, 30);
      return c.json({ discounts: top30 === "1" ? best() : discounts });
    });
    api.get("/discounts/iscouponavailable", (c) => c.json(this.couponOf(c, this.wanted(c))));
    api.get("/discounts/receivecoupon", (c) => {
      const discount = this.wanted(c);
      if (!this.couponOf(c, discount).is_available) return c.json({ status: false });
      const codes = this.codesOf(c, discount);
      codes.push({ code: `MV-${discount.id}-${randomInt(1000, 9999)}`, day: today() });
      return c.json({ status: true, coupon_code: codes.at(-1)?.code });
    });
    return api;
  }

  private wanted(c: Context): Discount {
    const id = c.req.query("benefit_id");
    const found = this.all(c).flatMap(({ benefits }) => benefits.find((one) => String(one.id) === id) ?? []);
    if (!found[0]) throw new Error(`There is no discount ${id}`);
    return found[0];
  }

  private codesOf(c: Context, { id }: Discount) {
    const { person } = this.people.member(c, c.req.query("person_id"));
    const key = `${person.person_id} ${id}`;
    const codes = this.codes.get(key) ?? [];
    this.codes.set(key, codes);
    return codes;
  }

  /** One code a day. */
  private couponOf(c: Context, discount: Discount): CouponState {
    const last = this.codesOf(c, discount).at(-1);
    const is_available = Boolean(discount.hasCoupon) && last?.day !== today();
    return { is_available, last_coupon_code: last?.code ?? "" };
  }

  private find(c: Context): Partner[] {
    const {
      query = "",
      district,
      category,
      order,
      likedToSortWith: liked,
      discountType = "",
    } = c.req.query();
    if (district && !partnerDistricts.some(({ name }) => name === district))
      throw new Error(`There is no district ${district}`);
    const words = query.split(",").map(plain).filter(Boolean);
    const ids = liked?.split(",");
    const hasSize = sizes[discountType];
    const found = this.all(c).filter(
      (partner) =>
        (!district || partner.district === district) &&
        (!category || category === "false" || partner.categories.includes(category)) &&
        (!ids || ids.includes(String(partner.id))) &&
        (!hasSize || partner.benefits.some((benefit) => hasSize(worthOf(benefit)))) &&
        words.every((word) => plain(`${partner.name} ${partner.address} ${partner.stripped}`).includes(word)),
    );
    const best = (partner: Partner) => Math.max(...partner.benefits.map(worthOf));
    if (c.req.query("top30") === "1") return found.sort((a, b) => best(b) - best(a)).slice(0, 30);
    const direction = { name_asc: 1, name_desc: -1 }[order ?? ""];
    return direction ? found.sort((a, b) => direction * a.name.localeCompare(b.name, "pl")) : found;
  }
}

const today = () => DateTime.now().toISODate();

/** The partner's fields under the names that a discount's row uses. */
const fieldsOf = (partner: Omit<Partner, "benefits">) =>
  Object.fromEntries(Object.entries(partner).map(([name, value]) => [`partner_${name}`, value]));

function briefly(partner: Partner) {
  const { gallery, phone, www, email, pricelist_url, district, ...brief } = partner;
  const best = partner.benefits.toSorted((a, b) => worthOf(b) - worthOf(a))[0];
  return { ...brief, highest_discount: best?.discount, highest_discount_name: best?.name };
}
