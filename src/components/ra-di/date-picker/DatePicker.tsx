import { type ChangeEvent, type ComponentProps, useState } from "react";
import { withBorder } from "@/components/ro-ru/input/withBorder";
import { useConfig } from "../ConfigProvider";
import { DateField } from "./DateField";
import { toFieldDay, writeDay } from "./dayTexts";

const BorderedDateField = withBorder(DateField);

interface DatePickerProps
  extends Omit<
    ComponentProps<typeof BorderedDateField>,
    "controlled" | "max" | "min" | "onChange" | "type" | "value"
  > {
  /** A day as "2024-04-15", or as the output format writes it. */
  value?: string | null;
  /** Hears a chosen day as the output format writes it, and nothing when it is cleared. */
  onChange?: (day?: string) => void;
  /** Such as "M/d/yyyy"; that of the configuration unless given. */
  outputFormat?: string;
  /** The first and the last day that may be chosen. */
  min?: string | null;
  max?: string | null;
}

/** While its year is typed, a day runs through the first centuries. */
const isWhole = (day: string) => !day || day >= "1000";

/** Chooses a day with the browser's or the phone's own calendar. */
export const DatePicker = ({
  value,
  onChange,
  outputFormat,
  min,
  max,
  onBlur,
  ...props
}: DatePickerProps) => {
  const { datePicker } = useConfig();
  const [typed, setTyped] = useState<string>();

  const change = ({ target }: ChangeEvent<HTMLInputElement>) => {
    setTyped(target.value);
    if (!target.validity.valid || !isWhole(target.value)) return;
    const format = outputFormat ?? datePicker.outputFormat;
    onChange?.(target.value ? writeDay(target.value, format) : undefined);
  };

  return (
    <BorderedDateField
      aria-label={props.placeholder}
      {...props}
      max={toFieldDay(max)}
      min={toFieldDay(min)}
      onBlur={(event) => {
        // What was no day to choose gives way to the chosen one.
        setTyped(undefined);
        onBlur?.(event);
      }}
      onChange={change}
      value={typed ?? toFieldDay(value)}
    />
  );
};
