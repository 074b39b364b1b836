import type { ReactNode } from "react";
import type { FieldValues } from "react-hook-form";
import { Spacing } from "@/components/ro-ru/constants";
import { SaveButton } from "@/components/ro-ru/form";
import { RecordForm, type SchemaForm } from "@/components/ro-ru/record-form";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const styles = kitStyleSheet.create({
  form: { maxWidth: "50rem" },
  footer: { marginTop: Spacing.large },
});

interface SettingsFormProps<Values extends FieldValues> {
  form: SchemaForm<Values>;
  /** The rows. */
  children: ReactNode;
  /** The button looks off until all is right. A press marks what is wrong either way. */
  disabledUntilValid?: boolean;
  submitText?: string;
}

/** A form that stands on its tab, and stays there when it is saved. */
export const SettingsForm = <Values extends FieldValues>({
  children,
  disabledUntilValid = false,
  form,
  submitText = "Save Changes",
}: SettingsFormProps<Values>) => {
  const { css } = kitStyleSheet;
  const { isValid } = form.formState;
  return (
    <div className={css(styles.form)}>
      <RecordForm form={form} layout="flow-horizontal">
        {children}
      </RecordForm>
      <div className={css(styles.footer)}>
        <SaveButton
          form={form.id}
          isIncomplete={disabledUntilValid && !isValid}
          loading={form.isSaving}
          onAsk={form.submit}
          type="submit"
        >
          {submitText}
        </SaveButton>
      </div>
    </div>
  );
};
