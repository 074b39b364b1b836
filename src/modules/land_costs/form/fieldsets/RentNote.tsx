/*
 * Compares payments and base rent on the live form and shows the first year in which they differ.
 * It needs the loaded fields to turn rates per acre into totals; until then, and while
 * `findRentGap` finds nothing, it draws nothing. Differences below one dollar don't count.
 */
import { sumBy } from "lodash-es";
import { useFormContext, useWatch } from "react-hook-form";
import { useFieldData } from "@/collection/graphql/fields";
import { UIColors } from "@/components/ro-ru/colors";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { formatCurrency } from "@/lib/format";
import { findRentGap } from "../findRentGap";

const { note } = kitStyleSheet.create({ note: { color: UIColors.quiet, margin: 0 } });

/** Tells when a lease's payments and its base rent don't agree. That may well be meant. */
export const RentNote = () => {
  // Without a name this watches the whole form, so the comparison runs again on each change.
  const lease = useWatch({ control: useFormContext().control });
  const { fields } = useFieldData();
  const land = fields?.filter(({ id }) => lease.fields.includes(id));
  // Fields of 80 and 40.5 acres give 120.5; with none chosen the sum is 0.
  const gap = land && findRentGap(lease, sumBy(land, "acreage"));
  return (
    gap && (
      <p className={kitStyleSheet.css(note)} role="status">
        In {gap.year} these payments come to {formatCurrency(gap.payments)}, and the base rent to{" "}
        {formatCurrency(gap.rent)}.
      </p>
    )
  );
};
