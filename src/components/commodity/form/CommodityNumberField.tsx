/*
 * Shows one numeric field of the commodity and writes each change into the shared form state. The
 * typed value is stored as it is, and the schema turns it into a number later.
 */
import { NumericInput, type NumericInputProps } from "@/components/ro-ru/input";
import { CommodityFormGroup, type CommodityFormGroupProps } from "./CommodityFormGroup";
import type { CommodityNumberField as FieldName } from "./CommodityFormValues";
import { useCommodityForm } from "./useCommodityForm";

interface CommodityNumberFieldProps
  extends CommodityFormGroupProps,
    Pick<NumericInputProps, "maxPrecision" | "suffix" | "type"> {
  name: FieldName;
  /** What an emptied field is stored as. */
  emptyValue?: null;
}

export const CommodityNumberField = ({
  emptyValue,
  maxPrecision,
  suffix,
  type,
  ...row
}: CommodityNumberFieldProps) => {
  const { mergeValues, touch, values } = useCommodityForm();
  const { name } = row;
  // An emptied input is stored as `emptyValue`, which is undefined unless the caller passes null.
  // For display both become an empty string, which keeps the input controlled.
  return (
    <CommodityFormGroup {...row}>
      <NumericInput
        {...{ maxPrecision, name, suffix, type }}
        display="block"
        onBlur={() => touch(name)}
        onChange={({ target }) => mergeValues({ [name]: target.value || emptyValue })}
        value={values[name] || ""}
      />
    </CommodityFormGroup>
  );
};
