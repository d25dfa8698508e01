import { useState } from "react";
import { anything, type PartnerFilter } from "./filter";
import type { PartnerRecord } from "./partner";

/** What the map and both lists share: the filter, the panel in which it is edited, and the partner on the map. */
export function usePartnerFilter() {
  const [filter, setFilter] = useState(anything);
  /** The one that was touched on the map. */
  const [partner, setPartner] = useState<PartnerRecord["id"]>();
  /** Each increase opens or shuts the panel. */
  const [opened, setOpened] = useState(0);
  const [shut, setShut] = useState(0);
  /** Each increase has the form begin anew with the filter as it is. */
  const [form, setForm] = useState(0);
  return {
    filter,
    partner,
    setPartner,
    opened,
    shut,
    form,
    openPanel: () => setOpened(opened + 1),
    /** What the form says. */
    apply(next: PartnerFilter) {
      setFilter(next);
      setShut(shut + 1);
    },
    /** What was being edited ends when a chip changes the filter. */
    change(next: PartnerFilter) {
      setFilter(next);
      setForm(form + 1);
    },
    clear() {
      setFilter(anything);
      setForm(form + 1);
      setShut(shut + 1);
    },
  };
}
