import type { ComponentProps } from "react";
import { Fact } from "@/ui/fact";

/** A fact about a member of the family. */
export const MemberFact = (props: ComponentProps<typeof Fact>) => (
  <Fact colour="familyBlue" kind="strong" style={{ flex: 1 }} {...props} />
);
