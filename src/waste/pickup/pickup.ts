import { flag, id, type Read, record, text } from "@/services/replies";
import { type Id, isSameId } from "@/services/values";
import type { Form } from "@/ui/form";

/** The numbers of the environment service. Electrical waste is collected by the union of municipalities instead. */
export const BULKY = 1;
export const ASH = 2;
export const ELECTRICAL = 3;

/** A kind of bulky waste, as the environment service lists it. */
export const itemType = record(
  { id, name: text },
  {
    /** It has a field for how many there are. */
    allow_custom_amount: flag,
    /** It has a field for a description. */
    allow_custom_input: flag,
  },
);
export interface ItemType extends Read<typeof itemType> {}

export interface Item {
  isChosen?: boolean;
  amount?: number;
  description?: string;
}

/** By the ids of their types. */
export type Items = Readonly<Record<Id, Item | undefined>>;

type Step = "kind" | "person" | "address" | "street" | "day" | "photos" | "place";

/** What has been entered so far. */
export interface Pickup {
  way: readonly Step[];
  kind: number;
  items: Items;
  /** The chosen items in the form in which they are sent. Set once they are complete. */
  wastes: readonly ChosenItem[];
  firstname: string;
  lastname: string;
  phone: string;
  email: string;
  street: string;
  house: string;
  apartment: string;
  manager: string;
  /** The street chosen from the list. What is typed may not be a street. */
  chosenStreet: string;
  isSmallHouse: boolean;
  /** As 2030-01-31. */
  day: string | undefined;
  /** JPEG in Base64. */
  pictures: readonly string[];
  place: string;
  remarks: string;
  hasAgreed: boolean;
  /** The number that the service has given to the request. */
  number: string;
}

export type PickupForm = Form<Pickup>;

export const emptyPickup: Pickup = {
  way: ["kind"],
  kind: BULKY,
  items: {},
  wastes: [],
  firstname: "",
  lastname: "",
  phone: "",
  email: "",
  street: "",
  house: "",
  apartment: "",
  manager: "",
  chosenStreet: "",
  isSmallHouse: true,
  day: undefined,
  pictures: [],
  place: "",
  remarks: "",
  hasAgreed: false,
  number: "",
};

interface ChosenItem {
  waste_id: Id;
  amount?: number;
  input?: string;
}

/** The chosen items, in the order of the list. */
export const getWasteTypesToSubmit = (types: readonly ItemType[], items: Items): ChosenItem[] =>
  types.flatMap(({ id, allow_custom_amount, allow_custom_input }) => {
    const { isChosen, amount, description } = items[id] ?? {};
    if (!isChosen) return [];
    return {
      waste_id: id,
      ...(allow_custom_amount && { amount }),
      ...(allow_custom_input && { input: description?.trim() }),
    };
  });

/** The lorry takes only so many of these at a time. */
const LIMITED = { type: 5, most: 8 };
const SHORTEST_DESCRIPTION = 3;

export const isTooMuch = (id: Id, amount = 0) => isSameId(id, LIMITED.type) && amount > LIMITED.most;

/** The first thing that is wrong with the chosen items. */
export function faultIn(types: readonly ItemType[], items: Items) {
  for (const { id, allow_custom_amount, allow_custom_input } of types) {
    const { isChosen, amount = 0, description = "" } = items[id] ?? {};
    if (!isChosen) continue;
    if (allow_custom_amount && amount < 1) return { id, what: "amount" } as const;
    if (allow_custom_amount && isTooMuch(id, amount)) return { id, what: "limit" } as const;
    if (allow_custom_input && description.trim().length < SHORTEST_DESCRIPTION)
      return { id, what: "description" } as const;
  }
}

interface DisposalPlace {
  disposal_place_description: string;
  remarks: string;
}

/** A request as the environment service takes it. */
export interface PickupRequest {
  issuer: {
    firstname: string;
    lastname: string;
    phone: string;
    email: string;
    address: {
      street: string;
      building_number: string;
      apartment_number: string;
      property_manager: string;
    };
  };
  has_different_issue_address: boolean;
  type_id: number;
  /** The ids that the service gave to their files. */
  pictures: readonly Id[];
  big_waste?: DisposalPlace & {
    wastes: readonly ChosenItem[];
    property_up_to_4_units: boolean;
    disposal_date?: string;
  };
  ash?: DisposalPlace;
}

export function requestFor(pickup: Pickup, pictures: readonly Id[]): PickupRequest {
  const place = { disposal_place_description: pickup.place.trim(), remarks: pickup.remarks.trim() };
  const { isSmallHouse } = pickup;
  return {
    issuer: {
      firstname: pickup.firstname.trim(),
      lastname: pickup.lastname.trim(),
      phone: pickup.phone.trim(),
      email: pickup.email.trim(),
      address: {
        street: pickup.chosenStreet,
        building_number: pickup.house.trim(),
        apartment_number: pickup.apartment.trim(),
        property_manager: pickup.manager.trim(),
      },
    },
    has_different_issue_address: false,
    type_id: pickup.kind,
    pictures,
    ...(pickup.kind === ASH
      ? { ash: place }
      : {
          big_waste: {
            wastes: pickup.wastes,
            property_up_to_4_units: isSmallHouse,
            ...place,
            ...(isSmallHouse && { disposal_date: pickup.day }),
          },
        }),
  };
}
