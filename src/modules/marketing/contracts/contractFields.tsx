/*
 * Supplies the labelled fields from which the contract forms are put together, each bound by its
 * name to the surrounding react-hook-form form. The simple fields only adapt an input to the
 * form's value. TypeFields does more: choosing a reference contract also writes the days that
 * belong to it into other fields, and the caller says which days those are. ExchangeFields builds
 * on it for futures and options, with the expiration date as that day.
 */
import type { ReactNode } from "react";
import { useFormContext } from "react-hook-form";
import type { BasicUnderlyingFragment } from "@/collection/graphql/generated";
import {
  ContractStatusDropdown,
  ContractSubtypeDropdown,
  UnderlyingDropdown,
} from "@/components/contract";
import { contractsStyles } from "@/components/marketing";
import { DatePicker } from "@/components/ra-di";
import { TextArea } from "@/components/ro-ru/choice";
import { ControlledFormGroup, type FormGroupProps } from "@/components/ro-ru/form";
import { NumericInput } from "@/components/ro-ru/input";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import type { ContractCrop } from "./contractKinds";

interface FieldProps extends Pick<FormGroupProps, "gridColumn" | "stretch"> {
  help?: string;
  label: string;
  name: string;
}

/**
 * Without a text it yields nothing, so callers can pass an absent help straight on.
 */
const Help = ({ children }: { children?: ReactNode }) =>
  children && <span className={kitStyleSheet.css(contractsStyles.helpText)}>{children}</span>;

/** Labels say themselves what may be left out. */
const unmarked = { optional: false };

/**
 * The bounds go to the picker only. Rules between days, such as the order of a delivery's start
 * and end, are kept by the schemas.
 */
export const DayField = ({
  disabled,
  help,
  max,
  min,
  ...row
}: FieldProps & { disabled?: boolean; max?: string; min?: string }) => (
  <ControlledFormGroup
    {...unmarked}
    {...row}
    render={({ field }) => (
      <>
        <DatePicker {...field} disabled={disabled} max={max} min={min} />
        <Help>{help}</Help>
      </>
    )}
  />
);

interface AmountFieldProps extends FieldProps {
  /** May be below zero. */
  isSigned?: boolean;
  prefix?: string;
  suffix?: ReactNode;
}

/**
 * Amounts stop at zero and two decimals unless isSigned lifts the lower bound, which also asks for
 * a text keyboard. Null and the number 0 both turn into an empty input, so a stored 0 shows as the
 * placeholder 0.00.
 */
export const AmountField = ({ help, isSigned, prefix = "$", suffix, ...row }: AmountFieldProps) => (
  <ControlledFormGroup
    {...unmarked}
    {...row}
    render={({ field }) => (
      <>
        <NumericInput
          {...field}
          inputMode={isSigned ? "text" : undefined}
          maxPrecision={2}
          min={isSigned ? undefined : 0}
          placeholder="0.00"
          prefix={prefix}
          size="large"
          suffix={suffix}
          value={field.value || ""}
        />
        <Help>{help}</Help>
      </>
    )}
  />
);

interface QuantityFieldProps {
  /** The exchange knows no parts of a unit. */
  isWhole?: boolean;
  suffix: ReactNode;
}

/**
 * Only the type of the input depends on isWhole. As with amounts, null and the number 0 appear as
 * an empty input, here with the placeholder 0.
 */
export const QuantityField = ({ isWhole, suffix }: QuantityFieldProps) => (
  <ControlledFormGroup
    {...unmarked}
    label="Quantity"
    name="quantity"
    render={({ field }) => (
      <NumericInput
        {...field}
        maxPrecision={2}
        min={0}
        placeholder="0"
        size="large"
        suffix={suffix}
        type={isWhole ? "integer" : "float"}
        value={field.value || ""}
      />
    )}
  />
);

export const StatusField = () => (
  <ControlledFormGroup
    {...unmarked}
    label="Status"
    name="contractStatus"
    render={({ field }) => <ContractStatusDropdown {...field} />}
  />
);

/**
 * A note may be null, but a controlled text area needs text, so null is shown as an empty one.
 */
export const NotesField = () => (
  <ControlledFormGroup
    {...unmarked}
    label="Your notes (optional)"
    name="notes"
    stretch
    render={({ field }) => <TextArea {...field} value={field.value ?? ""} />}
  />
);

/**
 * The names of contractType are those of the GraphQL types, and they select the choices in the
 * dropdown of subtypes.
 */
interface TypeFieldsProps {
  contractType: "CashContract" | "FuturesContract" | "OptionsContract";
  crop: ContractCrop;
  /** Leaves the reference contract out. */
  isWithoutReference?: boolean;
  /** The days that a reference contract sets, by their names in the form. */
  readDays: (underlying: BasicUnderlyingFragment) => Record<string, string>;
}

/** What kind of contract it is, and which futures month it goes by. */
export const TypeFields = ({
  contractType,
  crop,
  isWithoutReference = false,
  readDays,
}: TypeFieldsProps) => {
  // Taken from the form's context, because this writes to fields other than its own. The component
  // therefore has to be rendered inside a form provider.
  const { setValue } = useFormContext();
  // Looks the month up in the crop's list, since the dropdown hands over only a symbol. When the
  // choice is cleared or the symbol is not listed, there is nothing to write and the days already
  // in the form stay.
  const setDays = (symbol: string | null) => {
    const underlying = crop.underlyings.find((each) => each.symbol === symbol);
    for (const [name, day] of Object.entries(underlying ? readDays(underlying) : {})) {
      // Treats the day like one entered by hand: it counts as a change, and an error such as
      // "required" on that field goes away at once.
      setValue(name, day, { shouldDirty: true, shouldValidate: true });
    }
  };
  return (
    <>
      <ControlledFormGroup
        {...unmarked}
        label="Contract type"
        name="contractSubtype"
        stretch={isWithoutReference}
        render={({ field }) => (
          <ContractSubtypeDropdown
            {...field}
            contractType={contractType}
            placeholder="Choose Type..."
          />
        )}
      />
      {!isWithoutReference && (
        <ControlledFormGroup
          {...unmarked}
          label="Reference contract"
          name="underlying"
          render={({ field }) => (
            <UnderlyingDropdown
              {...field}
              onChange={(symbol) => {
                // The form keeps an object with the symbol alone, not the whole underlying. A
                // cleared choice stays null instead of becoming an object, so the schemas can see
                // that the reference is missing.
                field.onChange(symbol && { symbol });
                setDays(symbol);
              }}
              placeholder="Choose Contract..."
              underlyings={crop.underlyings}
              value={field.value?.symbol}
            />
          )}
        />
      )}
    </>
  );
};

/**
 * Futures and options share one field, expirationDate, but fill it from different days of the same
 * underlying. The field stays open to changes after that, and choosing another reference contract
 * overwrites it.
 */
interface ExchangeFieldsProps extends Pick<TypeFieldsProps, "crop"> {
  contractType: "FuturesContract" | "OptionsContract";
  /** What the quantity is counted in. */
  unit: ReactNode;
}

/** What the exchange settles of futures and options alike. */
export const ExchangeFields = ({ contractType, crop, unit }: ExchangeFieldsProps) => (
  <>
    <TypeFields
      contractType={contractType}
      crop={crop}
      readDays={({ futuresExpirationDate, optionsExpirationDate }) => ({
        expirationDate:
          contractType === "FuturesContract" ? futuresExpirationDate : optionsExpirationDate,
      })}
    />
    <StatusField />
    <DayField label="Expiration date" name="expirationDate" />
    <DayField label="Booked date" name="contractDate" />
    <QuantityField isWhole suffix={unit} />
  </>
);
