/*
 * Lets the user pick one unit and stores only the option's value, not its label, in the shared
 * form state. The caller supplies the options, so it must pass seed units for the seed fields and
 * yield units for the yield field. A stored unit that isn't among them appears as no choice.
 */
import { CommodityFormGroup, type CommodityFormGroupProps } from "./CommodityFormGroup";
import { CommodityFormSelect, type CommodityFormSelectProps } from "./CommodityFormSelect";
import { useCommodityForm } from "./useCommodityForm";

interface CommodityUnitFieldProps
  extends CommodityFormGroupProps,
    Pick<CommodityFormSelectProps, "isDisabled" | "options" | "placeholder"> {
  name: "defaultSeedApplyUnit" | "defaultSeedPurchaseUnit" | "defaultYieldUnit";
}

/** One of the commodity's units. */
export const CommodityUnitField = ({
  isDisabled,
  options,
  placeholder,
  ...row
}: CommodityUnitFieldProps) => {
  const { mergeValues, values } = useCommodityForm();
  const { name } = row;
  return (
    <CommodityFormGroup {...row}>
      <CommodityFormSelect
        {...{ isDisabled, name, options, placeholder }}
        onChange={({ value }) => mergeValues({ [name]: value })}
        value={values[name]}
      />
    </CommodityFormGroup>
  );
};
