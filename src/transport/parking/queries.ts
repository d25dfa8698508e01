import { answers } from "@/services/answers";
import { api } from "@/services/api";
import { from } from "@/services/replies";
import { askForChanges, unlessRefused } from "@/transport/section";
import { useAnswer } from "@/ui/answer/use-answer";
import { type Feed, feed, feedAfter } from "./places";

const queryKey = ["transport", "parking places"];
const known = () => answers.getQueryData<Feed>(queryKey);

/** The parking places; every 10 seconds, how many of their spaces are free. */
export const useParkingFeed = () =>
  useAnswer({
    queryKey,
    every: 10_000,
    ask: (options) => askForChanges(api.transport.parkings, known()?.key, options),
    read: unlessRefused(from(feed, (reply) => feedAfter(reply, known()))),
    alerts: ["PARKING_THINGSBOARD_NETWORK_FAILED_ERROR", "PARKING_THINGSBOARD_NETWORK_UKNOWN_ERROR"],
  });
