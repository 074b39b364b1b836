/*
 * Lays out the fields of a commodity and ties each to its value by name. The state lives in the
 * surrounding provider: a field changes the values there, and the form is drawn again from them.
 * Choices in one field reach others this way, as the measure type decides which seed units are
 * offered and the ceiling how the floor is labelled. Saving is left to the caller's `onSubmit`.
 */
import type { FormEvent } from "react";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { Form } from "@/components/ro-ru/form";
import { CommodityColorPicker } from "../color-picker/CommodityColorPicker";
import { CommodityFormGroup } from "./CommodityFormGroup";
import { CommodityNumberField } from "./CommodityNumberField";
import { CommodityTextField } from "./CommodityTextField";
import { CommodityUnitField } from "./CommodityUnitField";
import { MeasureTypeField } from "./MeasureTypeField";
import { useCommodityForm } from "./useCommodityForm";

interface CommodityFormProps {
  /** Names the form, so that a submit button outside can belong to it. */
  formId: string;
  /**
   * Passed on as it is; the validity of the values isn't checked here.
   */
  onSubmit: (event: FormEvent<HTMLFormElement>) => void;
}

/** The fields of the commodity that the surrounding provider holds. */
export const CommodityForm = ({ formId, onSubmit }: CommodityFormProps) => {
  const { isNew, loading, mergeValues, seedUnits, touch, values, yieldUnitOptions } =
    useCommodityForm();
  // Until the stored commodity and the list have come there is nothing to fill the fields with, so
  // no form with this id exists yet either.
  if (loading) return <LoadingWrapper isLoading />;

  // A floor is needed once there is a ceiling: "90" drops "(optional)", while an empty, null or
  // missing ceiling doesn't count as above 0.
  const floorLabel = Number(values.gddTceil) > 0 ? "GDD floor" : "GDD floor (optional)";
  // Holds only for a stored commodity, and only if the flag is exactly true; a missing one leaves
  // the unit free.
  const isPricedByUnit = !isNew && values.isExchangeTraded === true;
  // Shared by the purchase and use units, which draw on the same list. That list depends on the
  // measure type, so both wait for it.
  const seedUnitField = {
    isDisabled: !values.seedUnitType,
    options: seedUnits,
    placeholder: "Choose seed unit",
  };
  return (
    <Form id={formId} layout="flow-horizontal" onSubmit={onSubmit}>
      <CommodityTextField name="name" label="Commodity name" stretch />
      <CommodityTextField name="abbr" label="Abbreviation (1-3 characters)" maxLength={3} />
      <CommodityFormGroup name="color" label="Commodity color" stretch>
        <CommodityColorPicker
          onBlur={() => touch("color")}
          onChange={({ value }) => mergeValues({ color: value })}
          value={values.color}
        />
      </CommodityFormGroup>
      <CommodityNumberField name="gddTbase" label={floorLabel} suffix="°F" />
      <CommodityNumberField name="gddTceil" label="GDD ceiling (optional)" suffix="°F" />
      <MeasureTypeField />
      <CommodityUnitField
        {...seedUnitField}
        gridColumn="1/2"
        label="Default seed purchase unit (optional)"
        name="defaultSeedPurchaseUnit"
      />
      <CommodityUnitField
        {...seedUnitField}
        label="Default seed use unit (optional)"
        name="defaultSeedApplyUnit"
      />
      <CommodityUnitField
        isDisabled={isPricedByUnit}
        label="Default yield unit"
        name="defaultYieldUnit"
        options={yieldUnitOptions}
        placeholder="Choose yield unit"
        stretch
        tip={isPricedByUnit ? "The exchange's prices are in this unit." : undefined}
      />
      <CommodityNumberField
        emptyValue={null}
        label="Bushel weight"
        name="bushelSize"
        suffix="lbs"
        type="integer"
      />
      <CommodityNumberField
        emptyValue={null}
        label="Standard dry moisture (optional)"
        maxPrecision={1}
        name="dryMoisture"
        suffix="%"
      />
    </Form>
  );
};
