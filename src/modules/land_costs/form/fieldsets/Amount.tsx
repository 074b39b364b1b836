import { ControlledFormGroup } from "@/components/ro-ru/form";
import { NumericInput } from "@/components/ro-ru/input";

interface AmountProps {
  /** None where it stands above a pair. */
  label?: string;
  name: string;
}

/** An amount of money, which is never negative. */
export const Amount = ({ label, name }: AmountProps) => (
  <ControlledFormGroup
    label={label}
    name={name}
    optional={false}
    render={({ field }) => <NumericInput {...field} display="block" min={0} type="currency" />}
  />
);
