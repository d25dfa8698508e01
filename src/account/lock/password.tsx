import { type ComponentProps, Suspense } from "react";
import { Busy } from "@/ui/busy";
import { loadable } from "@/ui/loadable";

/** The lock comes with every start, but few need their password there. */
const Step = loadable(() => import("./PasswordStep"));
const Forgot = loadable(() => import("../ForgotPassword"));
const Reset = loadable(() => import("../PasswordReset"));

export const PasswordStep = (props: ComponentProps<typeof Step>) => (
  <Suspense fallback={<Busy />}>
    <Step {...props} />
  </Suspense>
);

export const ForgotPassword = (props: ComponentProps<typeof Forgot>) => (
  <Suspense fallback={<Busy />}>
    <Forgot {...props} />
  </Suspense>
);

export const PasswordReset = (props: ComponentProps<typeof Reset>) => (
  <Suspense fallback={<Busy />}>
    <Reset {...props} />
  </Suspense>
);
