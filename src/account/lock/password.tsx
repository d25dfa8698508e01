import { type ComponentProps, Suspense } from "react";
import { Busy } from "@/ui/answer/busy";
import { part } from "../part";

const Step = part("PasswordStep");

/** Loads the step when it is needed: the locks are part of every start, but the password is seldom asked for there. */
export const PasswordStep = (props: ComponentProps<typeof Step>) => (
  <Suspense fallback={<Busy />}>
    <Step {...props} />
  </Suspense>
);
