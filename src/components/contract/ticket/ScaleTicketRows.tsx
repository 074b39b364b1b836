/*
 * Lays out the input rows of a scale ticket. Each row is bound by its name to the surrounding
 * form, which holds the values, so the names here must match that form's fields. The rows limit
 * what can be typed, but whether a required value is there is for the form's own rules to check.
 */
import type { ReactNode } from "react";
import { formStyles } from "@/components/marketing";
import { DatePicker } from "@/components/ra-di";
import { ControlledFormGroup } from "@/components/ro-ru/form";
import { Input, NumericInput, type NumericInputProps } from "@/components/ro-ru/input";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { notify } from "@/lib/channel";

interface AmountProps extends Pick<NumericInputProps, "max" | "suffix" | "type"> {
  /**
   * Only draws the "(required)" mark; it enforces nothing.
   */
  isRequired?: boolean;
  label: string;
  name: string;
}

const Label = ({ isRequired, text }: { isRequired?: boolean; text: string }) => (
  <>
    {/* biome-ignore lint/a11y/noLabelWithoutControl: the row binds it to its control */}
    <label>{text}</label>
    {isRequired && <span className={kitStyleSheet.css(formStyles.required)}>(required)</span>}
  </>
);

/**
 * Precision and minimum come after the caller's props and so can't be overridden. A value of 0,
 * null or undefined is shown as an empty input with the placeholder "0".
 */
const Amount = ({ isRequired, label, name, ...input }: AmountProps) => (
  <ControlledFormGroup
    label={<Label isRequired={isRequired} text={label} />}
    name={name}
    optional={false}
    render={({ field }) => (
      <NumericInput
        {...field}
        {...input}
        hasFirmMax
        maxPrecision={2}
        min={0}
        placeholder="0"
        size="large"
        value={field.value || ""}
      />
    )}
  />
);

/**
 * Empty text passes, so the field can be cleared. Fifty letters or digits pass and 51 fail, as do
 * spaces and hyphens.
 */
const isTicketId = (text: string) => /^[A-Za-z0-9]{0,50}$/.test(text);

/** `unit` is that of the contract's quantities. */
export const ScaleTicketRows = ({ unit }: { unit: ReactNode }) => (
  <>
    <ControlledFormGroup
      label={<Label isRequired text="Date" />}
      name="date"
      optional={false}
      render={({ field }) => <DatePicker {...field} />}
    />
    <Amount label="Gross amount" name="grossAmount" suffix={unit} />
    <ControlledFormGroup
      label="Ticket ID"
      name="ticketId"
      optional={false}
      render={({ field }) => (
        <Input
          {...field}
          controlled
          onChange={(event) => {
            // Refused text never reaches the form, which keeps the last accepted one: typing "-"
            // after "AB" leaves "AB" and shows the notice.
            if (isTicketId(event.target.value)) field.onChange(event);
            else notify("Ticket ID: alphanumeric, max 50 characters");
          }}
          placeholder="0"
          prefix="#"
          size="large"
        />
      )}
    />
    <Amount label="Dock amount" name="dockAmount" suffix={unit} />
    <Amount label="Moisture" max={100} name="moisturePercentage" suffix="%" />
    <Amount isRequired label="Net amount" name="netAmount" suffix={unit} />
    <Amount label="Net weight" name="netWeight" suffix="lbs" type="integer" />
  </>
);
