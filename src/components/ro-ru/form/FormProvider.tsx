import { createContext, type ReactNode, useContext } from "react";
import {
  type FieldValues,
  FormProvider as FormStateProvider,
  type UseFormReturn,
} from "react-hook-form";
import type { AnyObjectSchema } from "yup";
import { RowChecks } from "./RowChecks";

const FormSchemaContext = createContext<AnyObjectSchema | undefined>(undefined);

/** The schema of the form around a row, if it has one. */
export const useFormSchema = () => useContext(FormSchemaContext);

type FormProviderProps<Values extends FieldValues, Context, Output> = UseFormReturn<
  Values,
  Context,
  Output
> & {
  children: ReactNode;
  /** Gives the rows their labels and tells which are optional. */
  schema?: AnyObjectSchema;
};

/** Hands a form's state to its rows: `<FormProvider {...form} schema={schema}>`. */
export const FormProvider = <Values extends FieldValues, Context, Output>({
  children,
  schema,
  ...form
}: FormProviderProps<Values, Context, Output>) => (
  <FormSchemaContext value={schema}>
    <FormStateProvider {...form}>
      <RowChecks />
      {children}
    </FormStateProvider>
  </FormSchemaContext>
);
