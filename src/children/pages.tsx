import type { ComponentType } from "react";
import { StyleSheet } from "react-native";
import { Common } from "@/common";
import { FocusedPage } from "@/ui/screen/focus";
import { Text } from "@/ui/text";
import { KindergardenAbsences } from "./absences";
import { nameOf, type PageName, type PageProps } from "./child";
import { KindergardenPayments } from "./payments";
import { KindergardenPermissions } from "./permissions";

const pages: Record<PageName, ComponentType<PageProps>> = {
  absences: KindergardenAbsences,
  permissions: KindergardenPermissions,
  payments: KindergardenPayments,
};

/** The page with this name about a child in kindergarten. It says whose it is: it may have been left open for days. */
export function KindergartenPage({ name, child }: PageProps & { name: PageName }) {
  const Page = pages[name];
  return (
    <FocusedPage>
      <Text kind="strong" ref={Common.occludeView} style={styles.child}>
        {nameOf(child).join(" ")}
      </Text>
      <Page child={child} />
    </FocusedPage>
  );
}

const styles = StyleSheet.create({ child: { textAlign: "center", marginTop: 12 } });
