/*
 * Lets the user pick several fields for a plan. The caller keeps ids, while the chooser works with
 * whole records, so the ids in `value` are looked up among the loaded records and each change
 * hands complete records back.
 */
import { useMemo } from "react";
import { getRetryProps } from "@/components/chooser";
import { UIColors } from "@/components/ro-ru/colors";
import { Typography } from "@/components/ro-ru/constants";
import { wrapOccurrences } from "@/components/ro-ru/crop-badge";
import { Chooser } from "@/components/ro-ru/picker";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { type FieldRecord, useFieldRecords } from "./useFieldRecords";

interface MarketedCropFieldInputProps {
  /** Tells how much of it grows on each field. */
  commodity?: { id: number } | null;
  disabled?: boolean;
  onBlur?: () => void;
  /** Gets all chosen fields. */
  onChange: (fields: FieldRecord[]) => void;
  value?: readonly { id: number }[] | null;
  year?: number | null;
}

const { acres } = kitStyleSheet.create({
  acres: { color: UIColors.quiet, fontSize: Typography.sizes.sm },
});

/**
 * Names the option for the chooser and is also the text in which the search is highlighted, so
 * both have to come from here.
 */
const labelOf = ({ group, name }: FieldRecord) => (group ? `${name} · ${group}` : name);

/**
 * For a field of 80 acres with 30 of corn this gives 30 when corn is planned, "--" for a commodity
 * it doesn't grow, and 80 when no commodity is chosen.
 */
const acreageOf = ({ acreage, crops }: FieldRecord, commodity?: { id: number } | null) => {
  if (!commodity) return acreage;
  return crops.find((crop) => crop.commodity.id === commodity.id)?.acreage ?? "--";
};

/** Chooses the fields of a marketing plan. */
export const MarketedCropFieldInput = ({
  commodity,
  disabled = false,
  onBlur,
  onChange,
  value,
  year,
}: MarketedCropFieldInputProps) => {
  const { fields, hasFailed, readAgain } = useFieldRecords(year);
  // A failed read counts as finished. Otherwise the box would look busy and stay disabled although
  // nothing is on its way.
  const isLoading = !(fields || hasFailed);
  // Keeps the order of `value`. An id without a loaded record becomes an empty array, which
  // flatMap drops, so the chooser never gets an undefined option.
  const chosen = useMemo(() => {
    const byId = new Map(fields?.map((field) => [field.id, field]));
    return value?.flatMap(({ id }) => byId.get(id) ?? []);
  }, [fields, value]);

  return (
    <Chooser
      hideIndicator
      isMulti
      formatOptionLabel={(field, { context, inputValue }) =>
        context === "value" ? (
          field.name
        ) : (
          <>
            <span className={kitStyleSheet.css(acres)}>{acreageOf(field, commodity)} acres · </span>
            {wrapOccurrences(labelOf(field), inputValue)}
          </>
        )
      }
      getOptionLabel={labelOf}
      getOptionValue={({ id }) => String(id)}
      isClearable={false}
      // A change would report only what is among the options.
      isDisabled={disabled || isLoading}
      isLoading={isLoading}
      noOptionsMessage={() =>
        "No matching fields. Refine your search or add crops to your fields to see them here"
      }
      onBlur={onBlur}
      onChange={(records) => onChange([...records])}
      options={fields}
      placeholder="Select fields..."
      value={chosen}
      {...getRetryProps({ hasFailed, readAgain })}
    />
  );
};
