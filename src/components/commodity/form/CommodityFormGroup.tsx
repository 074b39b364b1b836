/*
 * Wraps a form field in its labelled row and finds its messages by the field's name.
 */
import { FormGroup, type FormGroupProps } from "@/components/ro-ru/form";
import type { CommodityField } from "./CommodityFormValues";
import { useCommodityForm } from "./useCommodityForm";

export interface CommodityFormGroupProps
  extends Pick<FormGroupProps, "gridColumn" | "stretch" | "tip"> {
  name: CommodityField;
  label: string;
}

/** The row of one field with its message. */
export const CommodityFormGroup = ({
  name,
  ...props
}: CommodityFormGroupProps & Pick<FormGroupProps, "children">) => {
  // The error waits until the field was touched or its value refused; the obstacle is there from
  // the start.
  const { errorFor, obstacleFor } = useCommodityForm();
  return <FormGroup {...props} error={errorFor(name)} obstacle={obstacleFor(name)} />;
};
