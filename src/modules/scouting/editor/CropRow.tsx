/*
 * Reads the crops of one field and offers them in a chooser, grouped by crop year. The parent
 * holds the chosen id; this row looks up the crop for it and reports a new id, or null once the
 * choice is cleared. An id that isn't among the crops read, as while they load, shows as no
 * choice.
 */
import { groupBy } from "lodash-es";
import { useMemo } from "react";
import { useFieldCropsByField } from "@/collection/graphql/fieldCrops";
import { chooserStyles, getRetryProps } from "@/components/chooser";
import { Chooser } from "@/components/ro-ru/picker";
import { isNative } from "@/mobile";
import { FormRow } from "./FormRow";

interface CropRowProps {
  fieldId: number;
  cropId?: number | null;
  error?: string;
  onChange: (cropId: number | null) => void;
}

/** Chooses one of the field's crops of all years, the newest first. */
export const CropRow = ({ cropId, error, fieldId, onChange }: CropRowProps) => {
  const { fieldCrops, hasFailed, isLoading, readAgain } = useFieldCropsByField({ fieldId });
  // Grouping turns years into string keys, and keys that are whole numbers come out ascending. So
  // 2023 and 2024 are made numbers again and sorted to 2024, 2023.
  const groups = useMemo(
    () =>
      Object.entries(groupBy(fieldCrops, "cropYear"))
        .map(([year, options]) => ({ year: Number(year), options }))
        .sort((one, other) => other.year - one.year),
    [fieldCrops],
  );
  return (
    <FormRow error={error} label="crop">
      <Chooser
        formatGroupLabel={({ year }) => year}
        getOptionLabel={({ commodity }) => commodity.name}
        getOptionValue={({ id }) => String(id)}
        inputId="crop"
        isClearable
        isLoading={isLoading}
        isSearchable={!isNative()}
        onChange={(crop) => onChange(crop?.id ?? null)}
        options={groups}
        placeholder="Choose crop․"
        styles={chooserStyles}
        value={fieldCrops.find(({ id }) => id === cropId) ?? null}
        {...getRetryProps({ hasFailed, readAgain })}
      />
    </FormRow>
  );
};
