import { createContext, type ReactNode, useContext, useLayoutEffect } from "react";

export interface FormGroupState {
  error?: ReactNode;
  /** The element that tells the error, for the control's description. */
  errorId?: string;
  hasError: boolean;
  /** Lets a control say something in the row's own place. */
  remarks?: { id: string; set: (remark?: string) => void };
}

export const FormGroupContext = createContext<FormGroupState>({ hasError: false });

/** The error of the form row around a control. */
export const useFormGroupContext = (): FormGroupState => useContext(FormGroupContext);

/**
 * Tells under the row what its control has to say, and names the element. Outside of all rows the control
 * must find a place itself.
 */
export const useRemark = (remark?: string): string | undefined => {
  const { remarks } = useFormGroupContext();
  useLayoutEffect(() => {
    if (!remark || !remarks) return;
    remarks.set(remark);
    return () => remarks.set();
  }, [remark, remarks]);
  return remarks?.id;
};
