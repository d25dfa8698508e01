import type { Id } from "@/services/values";
import type { Form } from "@/ui/form";

/** What somebody says of her house and herself. The texts bear the names by which the city objects to them. */
export interface Subscription {
  street: string;
  building_number: string;
  email: string;
  phone: string;
  /** Taken from the city's list: what is typed may be no street. */
  chosenStreet: string;
  /** What was typed when streets were looked up last. */
  lookedUp: string;
  buildingType?: Id;
  rounds: readonly Id[];
  hasAgreed: boolean;
  knowsClause: boolean;
}

export type SubscriptionForm = Form<Subscription>;

export const emptySubscription: Subscription = {
  street: "",
  building_number: "",
  email: "",
  phone: "",
  chosenStreet: "",
  lookedUp: "",
  buildingType: undefined,
  rounds: [],
  hasAgreed: false,
  knowsClause: false,
};
