import type { ComponentType } from "react";
import { KindergardenAbsences } from "./absences";
import type { KindergartenChild, PageName } from "./child";
import { KindergardenPayments } from "./payments";
import { KindergardenPermissions } from "./permissions";

export interface PageProps {
  child: KindergartenChild;
  onClose: () => void;
}

const pages: Record<PageName, ComponentType<PageProps>> = {
  absences: KindergardenAbsences,
  permissions: KindergardenPermissions,
  payments: KindergardenPayments,
};

/** The page with this name about a child in kindergarten. */
export function KindergartenPage({ name, ...props }: PageProps & { name: PageName }) {
  const Page = pages[name];
  return <Page {...props} />;
}
