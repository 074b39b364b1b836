import { Button } from "@/components/ro-ru/button";
import { FormGroup, type FormGroupProps } from "./FormGroup";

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
      {" · "}
      <Button color="primary" link onClick={() => onClear()} size="mn">
        Clear
      </Button>
    </>
  );
  return <FormGroup {...props} label={header} />;
};
