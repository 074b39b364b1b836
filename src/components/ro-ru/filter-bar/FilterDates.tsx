/*
 * Offers a date picker for each end of a period, in a group that can clear it. It keeps no dates
 * itself: they come from `dates`, and a pick or a clearing goes out through `onChange`.
 */
import { upperFirst } from "lodash-es";
import { DatePicker } from "@/components/ra-di";
import { Spacing } from "@/components/ro-ru/constants";
import { ClearAllFormGroup } from "@/components/ro-ru/form";
import { Cluster } from "@/components/ro-ru/page";

/** Reads "2024-04-15". */
interface Dates {
  startDate?: string | null;
  endDate?: string | null;
}

/**
 * The label is trimmed before its first letter is raised: "delivery" gives "Delivery start date",
 * and no label gives "Start date".
 */
interface FilterDatesProps {
  dates: Dates;
  /** What happens between them, as "Delivery". */
  label?: string;
  /**
   * Names only the end that changed, with null when it is emptied, so the caller can lay it over
   * the other.
   */
  onChange: (changes: { startDate: string | null } | { endDate: string | null }) => void;
}

/**
 * Both pickers share a row equally, and wrap when either would get less than 9rem.
 */
const width = { flex: "1 1 9rem" };

/** The first and the last day of a filter, either of which may be left open. */
export const FilterDates = ({ dates, label = "", onChange }: FilterDatesProps) => (
  <Cluster align="start" space={Spacing.regular} style={{ flexWrap: "wrap" }}>
    <ClearAllFormGroup
      label={upperFirst(`${label} start date`.trim())}
      onClear={() => onChange({ startDate: null })}
      style={width}
    >
      <DatePicker
        display="block"
        onChange={(startDate) => onChange({ startDate: startDate ?? null })}
        value={dates.startDate}
      />
    </ClearAllFormGroup>
    <ClearAllFormGroup
      label={upperFirst(`${label} end date`.trim())}
      onClear={() => onChange({ endDate: null })}
      style={width}
    >
      <DatePicker
        display="block"
        onChange={(endDate) => onChange({ endDate: endDate ?? null })}
        value={dates.endDate}
      />
    </ClearAllFormGroup>
  </Cluster>
);
