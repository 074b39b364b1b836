import { createContext, type ReactNode, useContext } from "react";

export interface FormGroupState {
  error?: ReactNode;
  /** The element that tells the error, for the control's description. */
  errorId?: string;
  hasError: boolean;
}

export const FormGroupContext = createContext<FormGroupState>({ hasError: false });

/** The error of the form row around a control. */
export const useFormGroupContext = (): FormGroupState => useContext(FormGroupContext);
