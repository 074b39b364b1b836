/*
 * Wraps the numeric input so that the form gets the year as text instead of an event, and
 * completes a short year on leaving.
 */
import type { ComponentProps } from "react";
import { NumericInput } from "@/components/ro-ru/input";

type YearInputProps = Omit<ComponentProps<typeof NumericInput>, "onBlur" | "onChange"> & {
  onBlur: () => void;
  onChange: (year: string) => void;
};

/** Takes a year. Of this century two digits are enough. */
export const YearInput = ({ onBlur, onChange, ...props }: YearInputProps) => (
  <NumericInput
    {...props}
    maxLength={4}
    min={0}
    onBlur={({ target }) => {
      // "25" becomes "2025", before `onBlur`, so that a check on leaving meets the full year.
      if (/^\d\d$/.test(target.value)) onChange(`20${target.value}`);
      onBlur();
    }}
    onChange={({ target }) => onChange(target.value)}
    type="integer"
  />
);
