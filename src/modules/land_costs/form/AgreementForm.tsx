/*
 * Wraps the rows of one kind of agreement with the fieldsets that all kinds share, and adds the
 * buttons for saving, closing and deleting. The caller creates the form object. It goes to both
 * RecordForm and FormButtons, because the buttons sit in a footer outside the form and still have
 * to act on it. Saving is the form's own business, whereas deleting is handled here.
 */
import { type ReactNode, useState } from "react";
import type { FieldValues } from "react-hook-form";
import { deleteAgreements } from "@/collection/graphql/agreements";
import type { AgreementFragment } from "@/collection/graphql/generated";
import { TextArea } from "@/components/ro-ru/choice";
import { Borders, Spacing } from "@/components/ro-ru/constants";
import { ControlledFormGroup } from "@/components/ro-ru/form";
import { FormButtons, RecordForm, type SchemaForm } from "@/components/ro-ru/record-form";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { usePermissions } from "@/hooks";
import { confirm } from "@/ui/dialogs";
import { AttachmentsFieldset } from "./fieldsets/AttachmentsFieldset";
import { PaymentScheduleFieldset } from "./fieldsets/PaymentScheduleFieldset";
import { leave } from "./leave";

interface AgreementFormProps<Values extends FieldValues> {
  /** The stored one, if there is. */
  agreement?: AgreementFragment;
  /**
   * Must come from a schema that includes the shared values, since the payments, notes and
   * attachments below are part of every form.
   */
  form: SchemaForm<Values>;
  /** The rows of the agreement's own kind. */
  children: ReactNode;
}

const styles = kitStyleSheet.create({
  page: { maxWidth: "50rem" },
  footer: { borderTop: Borders.regular, marginTop: Spacing.large, padding: `${Spacing.large} 0` },
});

/** What all agreements have in common: payments, notes, papers, and the ways out of the form. */
export const AgreementForm = <Values extends FieldValues>({
  agreement,
  children,
  form,
}: AgreementFormProps<Values>) => {
  // Set by the attachments fieldset and read by the footer, which counts as busy during an upload,
  // so the agreement isn't saved while a file is still on its way.
  const [isUploading, setUploading] = useState(false);
  // Without write permission the buttons are permanently busy, so the agreement can be read but
  // not saved. Deleting has its own permission and is offered for stored agreements only.
  const { canDelete, canWrite } = usePermissions();
  const { css } = kitStyleSheet;

  // Leaves the page only once the confirmed deletion has succeeded. If the promise rejects, the
  // user stays on the form with everything that was typed.
  const askToDelete = (stored: AgreementFragment) =>
    confirm({
      message: "Are you sure you want to delete this agreement?",
      confirm: "Delete",
      action: () => deleteAgreements([stored]),
    }).then(leave, () => {});

  return (
    <div className={css(styles.page)}>
      <RecordForm form={form} layout="flow-horizontal">
        {children}
        <PaymentScheduleFieldset />
        <ControlledFormGroup
          label="Notes (optional)"
          name="notes"
          optional={false}
          render={({ field }) => <TextArea {...field} />}
          stretch
        />
        <AttachmentsFieldset onUploading={setUploading} />
      </RecordForm>
      <div className={css(styles.footer)}>
        <FormButtons
          deleteText="Delete agreement"
          form={form}
          isBusy={isUploading || !canWrite("agreements")}
          onClose={leave}
          onDelete={agreement && canDelete("agreements") ? () => askToDelete(agreement) : undefined}
          submitText="Save agreement"
        />
      </div>
    </div>
  );
};
