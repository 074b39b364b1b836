import type { ReactElement } from "react";
import { Controller, type ControllerProps, useFormContext } from "react-hook-form";
import { FormGroup, type FormGroupProps } from "./FormGroup";
import { useRowHeader } from "./useRowHeader";

interface ControlledFormGroupProps extends FormGroupProps {
  /** The field's name in the form. */
  name: string;
  /** Draws the control; spread `field` onto it. */
  render: (controller: Parameters<ControllerProps["render"]>[0]) => ReactElement;
}

/** A form row bound by name to a field of the form, and labelled from the form's schema. */
export const ControlledFormGroup = ({ name, render, ...props }: ControlledFormGroupProps) => {
  const { control } = useFormContext();
  const header = useRowHeader(name);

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
