import { from, id, record, text } from "@/services/replies";
import { partner } from "../partners/partner";
import { coupon, discountFields } from "./discount";

const PARTNER = "partner_";

/** A row of the list of all discounts. It describes its partner in fields such as `partner_name`. */
export const listedDiscount = from(
  record({ id, name: text }, { ...discountFields, coupon }),
  (listed, faults) => {
    const its = Object.entries(listed).filter(([name]) => name.startsWith(PARTNER));
    const found = partner(
      Object.fromEntries(its.map(([name, value]) => [name.slice(PARTNER.length), value])),
      faults,
    );
    return found && { ...listed, partner: found };
  },
);
