import { type ReactNode, useEffect } from "react";
import type { FieldValues } from "react-hook-form";
import { Form, type FormProps, FormProvider, leadToFirstWrong } from "@/components/ro-ru/form";
import { useLeaveGuard } from "@/hooks/useLeaveGuard";
import { askToDiscard } from "./askToDiscard";
import type { SchemaForm } from "./useSchemaForm";

interface RecordFormProps<Values extends FieldValues> extends Pick<FormProps, "layout"> {
  form: SchemaForm<Values>;
  /** The rows: each a `ControlledFormGroup`. */
  children: ReactNode;
}

/**
 * The rows of a form, with a question for those who leave it unsaved. What submits it stands below, and
 * names the form's `id`.
 */
export const RecordForm = <Values extends FieldValues>({
  children,
  form,
  layout,
}: RecordFormProps<Values>) => {
  // On a phone a form fills the screen, and "Back" is how people leave it.
  useLeaveGuard(form.formState.isDirty, askToDiscard, form.giveUp);

  const { submitCount } = form.formState;
  useEffect(() => {
    if (submitCount > 0) leadToFirstWrong(document.getElementById(form.id));
  }, [form.id, submitCount]);
  return (
    <FormProvider {...form}>
      <Form id={form.id} isSaving={form.isSaving} layout={layout} onSubmit={form.submit}>
        {children}
      </Form>
    </FormProvider>
  );
};
