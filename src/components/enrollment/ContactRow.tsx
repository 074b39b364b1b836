import { FormGroup, type FormGroupProps } from "@/components/ro-ru/form";
import { Input } from "@/components/ro-ru/input";
import type { EnrollmentData } from "./EnrollmentData";
import type { CarbonEnrollment } from "./useCarbonEnrollment";

interface ContactRowProps extends Pick<FormGroupProps, "stretch" | "tip"> {
  "aria-label"?: string;
  autoFocus?: boolean;
  disabled?: boolean;
  enrollment: CarbonEnrollment;
  id?: string;
  isOptional?: boolean;
  /** A further line of the row above has none. */
  label?: string;
  name: Exclude<keyof EnrollmentData, "checked" | "has_made_practice_change">;
}

/** A line of what the partner is told of the farm. The farm server takes no longer ones. */
export const ContactRow = ({
  enrollment,
  isOptional = false,
  label,
  name,
  stretch,
  tip,
  ...input
}: ContactRowProps) => {
  const { data, isSaving, onInputChange } = enrollment;
  return (
    <FormGroup label={label} stretch={stretch} tip={tip}>
      <Input
        controlled
        disabled={isSaving}
        display="block"
        hasError={!(data[name] || isOptional)}
        maxLength={name === "postalCode" ? 10 : 100}
        name={name}
        onChange={({ target }) => onInputChange({ [name]: target.value })}
        value={data[name]}
        {...input}
      />
    </FormGroup>
  );
};
