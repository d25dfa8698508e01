import { useState } from "react";
import { noFilter, type PartnerFilter } from "./filter";
import type { PartnerRecord } from "./partner";

/** What the map and both lists share: the filter, the panel that edits it, and the partner chosen on the map. */
export function usePartnerFilter() {
  const [filter, setFilter] = useState(noFilter);
  /** The partner that was tapped on the map. */
  const [partner, setPartner] = useState<PartnerRecord["id"]>();
  /** Each increase opens or closes the panel. */
  const [opened, setOpened] = useState(0);
  const [shut, setShut] = useState(0);
  /** Each increase resets the form to the current filter. */
  const [form, setForm] = useState(0);
  return {
    filter,
    partner,
    setPartner,
    opened,
    shut,
    form,
    openPanel: () => setOpened(opened + 1),
    /** Called by the form. */
    apply(next: PartnerFilter) {
      setFilter(next);
      setShut(shut + 1);
    },
    /** Called by the chips. It discards what was being edited in the form. */
    change(next: PartnerFilter) {
      setFilter(next);
      setForm(form + 1);
    },
    clear() {
      setFilter(noFilter);
      setForm(form + 1);
      setShut(shut + 1);
    },
  };
}
