import { useState } from "react";
import { Filtered } from "@/ui/list/filtered";
import { DiscountsList } from "../discounts/list";
import { PartnerFilterChips } from "./filter-chips";
import { PartnerFilterForm } from "./filter-form";
import { PartnerList } from "./list";
import { PartnersMap } from "./map";
import type { usePartnerFilter } from "./use-partner-filter";

interface Props {
  tab: "map" | "list" | "discounts";
  filter: ReturnType<typeof usePartnerFilter>;
}

/** The partners on a map or in a list, or their discounts; with the filter. */
export function PartnerTab({ tab, filter: shared }: Props) {
  const { filter } = shared;
  const [isFormOpen, setFormOpen] = useState(false);
  const isMap = tab === "map";
  const chips = { filter, onFilter: shared.change, onClear: shared.clear };
  return (
    <Filtered
      opened={shared.opened}
      shut={shared.shut}
      onPanel={setFormOpen}
      form={
        <PartnerFilterForm
          key={shared.form}
          filter={filter}
          onFilter={shared.apply}
          onClear={shared.clear}
          canSort={!isMap}
        />
      }
    >
      {isMap ? (
        <PartnersMap
          {...chips}
          openFilterForm={shared.openPanel}
          // On a low screen the partner's sheet would cover the form.
          chosen={isFormOpen ? undefined : shared.partner}
          onChoose={shared.setPartner}
        />
      ) : (
        <>
          <PartnerFilterChips {...chips} />
          {tab === "list" ? <PartnerList filter={filter} /> : <DiscountsList filter={filter} />}
        </>
      )}
    </Filtered>
  );
}
