import { Refusal } from "@/services/answers";
import { id, list, number, type Read, record, text } from "@/services/replies";
import { personFields } from "@/services/session";

/** The kindergarten's numbers for a state: an empty text stands for 0. */
export const stateNumber = (sent: unknown, faults: string[]) => (sent === "" ? 0 : number(sent, faults));

/** A person who may fetch a child, or for whom that was requested. */
const permission = record(
  { id },
  {
    firstname: text,
    lastname: text,
    pesel: personFields.pesel,
    /** The time of the request. */
    date: text,
    /** 1: granted, 0: not decided yet, else refused. */
    state: stateNumber,
  },
);
export interface PickupPermission extends Read<typeof permission> {}

const refusal = record({}, { error: text, status: number });

/** In place of the list, there may be a record that says why the user doesn't get it. */
export function permissions(sent: unknown, faults: string[]): PickupPermission[] | undefined {
  const { error, status } = refusal(sent, []) ?? {};
  if (error) throw new Refusal(error);
  if (status === -1) throw new Error("KINDERGARDEN_PERMISSIONS_NO_PERMISSIONS");
  return status === undefined ? list(permission)(sent, faults) : undefined;
}
