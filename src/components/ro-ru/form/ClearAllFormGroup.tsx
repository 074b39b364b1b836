import { FormGroup, type FormGroupProps } from "./FormGroup";
import { HeaderAction } from "./HeaderAction";

interface ClearAllFormGroupProps extends FormGroupProps {
  label: string;
  onClear: () => void;
}

/** A form row whose label carries a "Clear" action. */
export const ClearAllFormGroup = ({ label, onClear, ...props }: ClearAllFormGroupProps) => {
  const header = (
    <>
      {/* biome-ignore lint/a11y/noLabelWithoutControl: the row binds it to its control */}
      <label>{label}</label>
      <HeaderAction onClick={onClear}>Clear</HeaderAction>
    </>
  );
  return <FormGroup {...props} label={header} />;
};
