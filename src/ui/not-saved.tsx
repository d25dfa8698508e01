import { useState } from "react";
import { useLang } from "@/services/context";
import { Text } from "./text";

/**
 * Stands above what the city has, and what the user has changed of it: says that the changes were left unsaved, since they
 * would otherwise look as if they were saved. While the user makes them, it says nothing.
 */
export function NotSaved({ when }: { when: boolean }) {
  const { t } = useLang("common");
  const [wasLeft] = useState(when);
  return (
    wasLeft &&
    when && (
      <Text kind="strong" role="status" colour="yellow" style={{ paddingVertical: 8 }}>
        {t.text("not_saved")}
      </Text>
    )
  );
}
