import { Refusal } from "@/services/answers";
import { type Reader, text } from "@/services/replies";

/** The transport server refuses with a `message` in an otherwise normal reply. */
export const refusalIn = (reply: unknown) => text(Object(reply).message, []);

export const unlessRefused =
  <Answer>(read: Reader<Answer>): Reader<Answer> =>
  (reply, faults) => {
    const refusal = refusalIn(reply);
    if (refusal) throw new Refusal(refusal);
    return read(reply, faults);
  };
