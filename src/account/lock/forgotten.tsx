import { type ComponentProps, Suspense } from "react";
import { Busy } from "@/ui/busy";
import { loadable } from "@/ui/loadable";

/** Few forget their password at the lock, which comes with every start. */
const Forgot = loadable(() => import("../ForgotPassword"));
const Reset = loadable(() => import("../PasswordReset"));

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
