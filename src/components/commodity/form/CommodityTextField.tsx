/*
 * Edits the commodity's name or abbreviation straight in the shared form state. Leaving the input
 * marks the field as touched, from which point its error may be shown. An emptied input stays an
 * empty string, which the schema's required rule refuses.
 */
import { Input } from "@/components/ro-ru/input";
import { CommodityFormGroup, type CommodityFormGroupProps } from "./CommodityFormGroup";
import { useCommodityForm } from "./useCommodityForm";

interface CommodityTextFieldProps extends CommodityFormGroupProps {
  name: "abbr" | "name";
  maxLength?: number;
}

export const CommodityTextField = ({ maxLength, ...row }: CommodityTextFieldProps) => {
  const { mergeValues, touch, values } = useCommodityForm();
  const { name } = row;
  return (
    <CommodityFormGroup {...row}>
      <Input
        display="block"
        maxLength={maxLength}
        name={name}
        onBlur={() => touch(name)}
        onChange={({ target }) => mergeValues({ [name]: target.value })}
        value={values[name]}
      />
    </CommodityFormGroup>
  );
};
