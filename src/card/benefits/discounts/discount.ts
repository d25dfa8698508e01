import { flag, id, type Read, record, text } from "@/services/replies";

export const discountFields = {
  /** A percentage, with or without the sign, or words. */
  discount: text,
  not_expiring: flag,
  expires_at: text,
  stripped: text,
  /** HTML, as is `rules`. */
  description_ex: text,
  rules: text,
  rules_stripped: text,
  phone: text,
};

/** A discount that a partner gives to those who have the card. */
export const discount = record({ id, name: text }, discountFields);
export interface DiscountRecord extends Read<typeof discount> {}

/** What the resident can still get for a discount, and the last code received. */
export const coupon = record({}, { is_available: flag, last_coupon_code: text });
export interface CouponState extends Read<typeof coupon> {}

/** A number reads as per cent off: "-20%". Other offers, such as "2 for 1", stay as they are. */
export function worthOf(sent = ""): { text: string; isNumber: boolean } {
  const discount = sent.trim();
  const isNumber = Number(discount.replace("%", "")) > 0;
  if (!isNumber) return { text: discount, isNumber };
  return { text: `-${discount}${discount.includes("%", 1) ? "" : "%"}`, isNumber };
}
