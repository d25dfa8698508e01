import type { ComponentProps } from "react";
import { Text } from "../text";
import { useTitleFocus } from "./focus";

interface Props extends Omit<ComponentProps<typeof Text>, "ref"> {
  /** False for a page beside the one on show, which is drawn already. */
  isOnShow?: boolean;
}

/** The title of a page without a header: there keyboard and screen reader begin when the page shows. */
export function PageTitle({ isOnShow = true, ...props }: Props) {
  return <Text kind="title" {...useTitleFocus(!isOnShow)} {...props} />;
}
