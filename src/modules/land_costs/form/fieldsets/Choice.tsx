import { Select, type SelectOption } from "@/components/ro-ru/choice";
import { ControlledFormGroup } from "@/components/ro-ru/form";

interface ChoiceProps {
  /** Read aloud where the label above stands for another control. */
  "aria-label"?: string;
  className?: string;
  /** That of the schema unless given. */
  label?: string;
  name: string;
  /** Hears of a choice after the form. */
  onChange?: (value: string) => void;
  options: readonly SelectOption[];
}

/** One of a few options. */
export const Choice = ({
  "aria-label": ariaLabel,
  className,
  name,
  onChange,
  options,
  ...label
}: ChoiceProps) => (
  <ControlledFormGroup
    {...(ariaLabel ? { label: undefined } : label)}
    className={className}
    name={name}
    optional={false}
    render={({ field }) => (
      <Select
        {...field}
        aria-label={ariaLabel}
        block
        onChange={(event) => {
          field.onChange(event);
          onChange?.(event.target.value);
        }}
        options={options}
      />
    )}
  />
);
