import type { IconName } from "@/components/ro-ru/icon";
import { EmptyResultContainer } from "./EmptyResultContainer";
import { EmptyResultIcon } from "./EmptyResultIcon";

type RefineFiltersProps = {
  /** What the list holds, as "Satellite Imagery". */
  filterType?: string;
  icon?: IconName;
};

/** Says that the filters leave nothing to show. */
export const RefineFilters = ({ filterType, icon }: RefineFiltersProps) => (
  <EmptyResultContainer>
    {icon && <EmptyResultIcon icon={icon} />}
    <h2>No matching {filterType || "items"}</h2>
    <p>Please refine your filters{filterType && ` to see ${filterType}`}</p>
  </EmptyResultContainer>
);
