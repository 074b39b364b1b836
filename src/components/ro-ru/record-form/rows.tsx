import type { ComponentProps } from "react";
import { DatePicker } from "@/components/ra-di";
import { Checkbox, TextArea } from "@/components/ro-ru/choice";
import { ControlledFormGroup, type FormGroupProps, useRowHeader } from "@/components/ro-ru/form";
import { Input, NumericInput, type NumericInputProps } from "@/components/ro-ru/input";

/** The usual rows of a form, each with one control. What isn't named here goes to the control. */
type RowProps<ControlProps> = Omit<ControlProps, "name" | "onChange" | "value"> &
  Pick<FormGroupProps, "stretch" | "tip"> & {
    /** The field's name in the schema, which also labels the row. */
    name: string;
  };

export const TextRow = ({
  name,
  stretch,
  tip,
  ...control
}: RowProps<ComponentProps<typeof Input>>) => (
  <ControlledFormGroup
    {...{ name, stretch, tip }}
    render={({ field }) => <Input {...control} {...field} />}
  />
);

export const NumberRow = ({ name, stretch, tip, ...control }: RowProps<NumericInputProps>) => (
  <ControlledFormGroup
    {...{ name, stretch, tip }}
    render={({ field }) => <NumericInput {...control} {...field} />}
  />
);

/** Holds a day as "2024-04-15", and null without one. */
export const DayRow = ({
  name,
  stretch,
  tip,
  ...control
}: RowProps<ComponentProps<typeof DatePicker>>) => (
  <ControlledFormGroup
    {...{ name, stretch, tip }}
    render={({ field }) => (
      <DatePicker {...control} {...field} onChange={(day) => field.onChange(day ?? null)} />
    )}
  />
);

/** Text of several lines. */
export const NotesRow = ({
  name,
  stretch,
  tip,
  ...control
}: RowProps<ComponentProps<typeof TextArea>>) => (
  <ControlledFormGroup
    {...{ name, stretch, tip }}
    render={({ field }) => <TextArea {...control} {...field} />}
  />
);

/** A box to tick, with its label beside it. */
export const TickRow = ({
  name,
  stretch,
  ...control
}: Omit<RowProps<ComponentProps<typeof Checkbox>>, "tip">) => {
  const { label } = useRowHeader(name);
  return (
    <ControlledFormGroup
      {...{ name, stretch }}
      label={undefined}
      render={({ field }) => <Checkbox label={label} {...control} {...field} />}
    />
  );
};
