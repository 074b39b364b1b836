import { type ReactElement, useMemo } from "react";
import { Controller, type ControllerProps, useFormContext } from "react-hook-form";
import type { AnyObjectSchema } from "yup";
import { FormGroup, type FormGroupProps } from "./FormGroup";
import { useFormSchema } from "./FormProvider";

interface ControlledFormGroupProps extends FormGroupProps {
  /** The field's name in the form. */
  name: string;
  /** Draws the control; spread `field` onto it. */
  render: (controller: Parameters<ControllerProps["render"]>[0]) => ReactElement;
}

/** What the kinds of description have in common. */
interface FieldDescription {
  type?: string;
  label?: string;
  nullable?: boolean;
  optional?: boolean;
}

const describeField = (name: string, schema?: AnyObjectSchema) => {
  const field: FieldDescription = schema?.describe().fields[name] ?? {};
  const { label = null, nullable = true, optional = true } = field;
  return { label, optional: nullable || optional };
};

/** A form row bound by name to a field of the form, and labelled from the form's schema. */
export const ControlledFormGroup = ({ name, render, ...props }: ControlledFormGroupProps) => {
  const { control } = useFormContext();
  const schema = useFormSchema();
  const header = useMemo(() => describeField(name, schema), [name, schema]);

  return (
    <Controller
      control={control}
      name={name}
      render={(controller) => (
        <FormGroup {...header} {...props} error={controller.fieldState.error?.message}>
          {render(controller)}
        </FormGroup>
      )}
    />
  );
};
