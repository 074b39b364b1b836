import { createContext, type ReactNode, useContext } from "react";

export interface FormGroupState {
  error?: ReactNode;
  hasError: boolean;
}

export const FormGroupContext = createContext<FormGroupState>({ hasError: false });

/** The error of the form row around a control. */
export const useFormGroupContext = (): FormGroupState => useContext(FormGroupContext);
