import type { ComponentType } from "react";
import { FocusedPage } from "@/ui/screen/focus";
import { KindergardenAbsences } from "./absences";
import type { PageName, PageProps } from "./child";
import { KindergardenPayments } from "./payments";
import { KindergardenPermissions } from "./permissions";

const pages: Record<PageName, ComponentType<PageProps>> = {
  absences: KindergardenAbsences,
  permissions: KindergardenPermissions,
  payments: KindergardenPayments,
};

/** The page with this name about a child in kindergarten. */
export function KindergartenPage({ name, ...props }: PageProps & { name: PageName }) {
  const Page = pages[name];
  return (
    <FocusedPage>
      <Page {...props} />
    </FocusedPage>
  );
}
