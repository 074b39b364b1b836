/*
 * Lets the user pick the measure type of a new commodity; for a stored one the choice is locked. A
 * change of type also clears both seed units.
 */
import { CommodityFormGroup } from "./CommodityFormGroup";
import { CommodityFormSelect } from "./CommodityFormSelect";
import type { GenericOption } from "./useCommoditiesUnitsOptions";
import { useCommodityForm } from "./useCommodityForm";

const noUnits = { defaultSeedApplyUnit: null, defaultSeedPurchaseUnit: null };

/** Whether seed is counted or weighed. The seed units of one type don't fit the other. */
export const MeasureTypeField = () => {
  const { isNew, mergeValues, seedUnitTypes, touch, values } = useCommodityForm();
  const choose = ({ value }: GenericOption) => {
    // Choosing the current type again must not clear the units. Going from COUNT to WEIGHT sets
    // the type and both nulls in one merge, so no state pairs the new type with old units.
    if (value !== values.seedUnitType) mergeValues({ seedUnitType: value, ...noUnits });
  };
  return (
    <CommodityFormGroup name="seedUnitType" label="Measure type">
      <CommodityFormSelect
        isDisabled={!isNew}
        name="seedUnitType"
        onBlur={() => touch("seedUnitType")}
        onChange={choose}
        options={seedUnitTypes}
        placeholder="Choose type"
        value={values.seedUnitType}
      />
    </CommodityFormGroup>
  );
};
