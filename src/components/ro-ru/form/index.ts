export { ClearAllFormGroup } from "./ClearAllFormGroup";
export { ControlledFormGroup } from "./ControlledFormGroup";
export { Form, type FormProps } from "./Form";
export { FormFooter } from "./FormFooter";
export { FormGroup, type FormGroupProps } from "./FormGroup";
export { FormProvider } from "./FormProvider";
export { LabelRow } from "./LabelRow";
export { MicroLabel } from "./MicroLabel";
export { useFormGroupContext } from "./useFormGroupContext";
