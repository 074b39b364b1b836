import { omit, pick } from "lodash-es";
import type { ComponentProps } from "react";
import { DatePicker } from "@/components/ra-di";
import { Checkbox, TextArea } from "@/components/ro-ru/choice";
import { ControlledFormGroup, type FormGroupProps, useRowHeader } from "@/components/ro-ru/form";
import { Input, NumericInput, type NumericInputProps } from "@/components/ro-ru/input";

const ofRow = ["label", "name", "optional", "stretch", "tip"] as const;

/** The usual rows of a form, each with one control, which gets all that isn't told of the row. */
type RowProps<ControlProps> = Omit<ControlProps, "onChange" | "value" | (typeof ofRow)[number]> &
  Pick<FormGroupProps, "optional" | "stretch" | "tip"> & {
    /** The field's name in the schema, which gives the row its label. */
    name: string;
    /** Takes the place of the schema's. */
    label?: string;
  };

export const TextRow = (props: RowProps<ComponentProps<typeof Input>>) => (
  <ControlledFormGroup
    {...pick(props, ofRow)}
    render={({ field }) => <Input {...field} {...omit(props, ofRow)} />}
  />
);

export const NumberRow = (props: RowProps<NumericInputProps>) => (
  <ControlledFormGroup
    {...pick(props, ofRow)}
    render={({ field }) => <NumericInput {...field} {...omit(props, ofRow)} />}
  />
);

/** Holds a day as "2024-04-15", and null without one. */
export const DayRow = (props: RowProps<ComponentProps<typeof DatePicker>>) => (
  <ControlledFormGroup
    {...pick(props, ofRow)}
    render={({ field }) => (
      <DatePicker
        {...field}
        {...omit(props, ofRow)}
        onChange={(day) => field.onChange(day ?? null)}
      />
    )}
  />
);

/** Text of several lines. */
export const NotesRow = (props: RowProps<ComponentProps<typeof TextArea>>) => (
  <ControlledFormGroup
    {...pick(props, ofRow)}
    render={({ field }) => <TextArea {...field} {...omit(props, ofRow)} />}
  />
);

/** A box to tick, with its label beside it. */
export const TickRow = ({ name }: { name: string }) => {
  const { label } = useRowHeader(name);
  return (
    <ControlledFormGroup
      label={undefined}
      name={name}
      render={({ field }) => <Checkbox {...field} label={label} />}
    />
  );
};
