import { type ComponentType, Suspense } from "react";
import { Busy } from "@/ui/busy";
import { loadable } from "@/ui/loadable";

/** The lock comes with every start, but few need their password there. */
function later<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) {
  const Part = loadable(load);
  return (props: Props) => (
    <Suspense fallback={<Busy />}>
      <Part {...props} />
    </Suspense>
  );
}

export const PasswordStep = later(() => import("./PasswordStep"));
export const ForgotPassword = later(() => import("../ForgotPassword"));
export const PasswordReset = later(() => import("../PasswordReset"));
