import { Refusal } from "@/services/answers";

/** The transport server refuses with a `message` in an otherwise normal reply. */
export const unlessRefused =
  <Reply, Answer>(read: (reply: Reply) => Answer | undefined) =>
  (reply: Reply & { message?: string }) => {
    if (reply?.message) throw new Refusal(reply.message);
    return read(reply);
  };
