import type { ReactNode } from "react";
import type { FieldValues } from "react-hook-form";
import { Form, type FormProps, FormProvider } from "@/components/ro-ru/form";
import type { SchemaForm } from "./useSchemaForm";

interface RecordFormProps<Values extends FieldValues> extends Pick<FormProps, "layout"> {
  form: SchemaForm<Values>;
  /** The rows: each a `ControlledFormGroup`. */
  children: ReactNode;
}

/** The rows of a form. What submits it stands below, and names the form's `id`. */
export const RecordForm = <Values extends FieldValues>({
  children,
  form,
  layout,
}: RecordFormProps<Values>) => (
  <FormProvider {...form}>
    <Form id={form.id} layout={layout} onSubmit={form.submit}>
      {children}
    </Form>
  </FormProvider>
);
