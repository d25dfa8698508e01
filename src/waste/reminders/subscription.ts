import type { Id } from "@/services/values";
import type { Form } from "@/ui/form";

/** What has been entered. The texts have the names that the city uses in its errors. */
export interface Subscription {
  street: string;
  building_number: string;
  email: string;
  phone: string;
  /** The street chosen from the city's list. What is typed may not be a street. */
  chosenStreet: string;
  /** What was typed when streets were looked up last. */
  lookedUp: string;
  buildingType: Id | undefined;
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
