import { type ComponentProps, Suspense } from "react";
import { Busy } from "@/ui/answer/busy";
import { part } from "../part";

const Step = part("PasswordStep");

/** The locks come with every start, but few need their password there. */
export const PasswordStep = (props: ComponentProps<typeof Step>) => (
  <Suspense fallback={<Busy />}>
    <Step {...props} />
  </Suspense>
);
