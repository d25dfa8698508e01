import type { Flag, Id } from "@/services/values";
import { partnerOf, type SentPartner } from "../partners/partner";

/** A discount that a partner gives to those who have the card. */
export interface DiscountRecord {
  id: Id;
  name: string;
  /** A percentage, with or without the sign, or words. */
  discount?: string | number | null;
  not_expiring?: Flag;
  expires_at?: string | null;
  stripped?: string;
  /** HTML, as is `rules`. */
  description_ex?: string;
  rules?: string;
  rules_stripped?: string;
  phone?: string;
}

/** What the resident can still get for a discount, and the last code received. */
export interface CouponState {
  is_available: Flag;
  last_coupon_code?: string | null;
}

/** A row of the list of all discounts. It describes its partner in fields such as `partner_name`. */
export interface ListedDiscount extends DiscountRecord {
  coupon?: CouponState;
  [partnerField: `partner_${string}`]: unknown;
}

const PARTNER = "partner_";

export function discountOf(listed: ListedDiscount) {
  const fields = Object.entries(listed).filter(([name]) => name.startsWith(PARTNER));
  const partner = Object.fromEntries(fields.map(([name, value]) => [name.slice(PARTNER.length), value]));
  return { ...listed, partner: partnerOf(partner as unknown as SentPartner) };
}

/** A number reads as per cent off: "-20%". Other offers, such as "2 for 1", stay as they are. */
export function worthOf(sent: DiscountRecord["discount"]): { text: string; isNumber: boolean } {
  const discount = String(sent ?? "").trim();
  const isNumber = Number(discount.replace("%", "")) > 0;
  if (!isNumber) return { text: discount, isNumber };
  return { text: `-${discount}${discount.includes("%", 1) ? "" : "%"}`, isNumber };
}

/** Some servers send a text that begins with a number. */
export const isUnlimited = ({ not_expiring }: DiscountRecord) =>
  not_expiring === true || Boolean(Number.parseInt(String(not_expiring), 10));
