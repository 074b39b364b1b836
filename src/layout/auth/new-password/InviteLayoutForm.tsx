/*
 * Shows the two password fields of an invitation, with a link to support below. Values and
 * submission are handled by useNewPassword; here its progress only decides what is shown and
 * disabled.
 */
import { contactSettings } from "@/lib/settings";
import { AuthForm, type AuthFormProps } from "../AuthForm";
import { FooterMessage } from "../FooterMessage";
import type { FormProgress } from "../FormProgress";
import type { FieldErrors } from "../validation";
import { NewPasswordFields } from "./NewPasswordFields";

interface InviteLayoutFormProps {
  formErrors: FieldErrors;
  formValues: FormProgress;
  handleChange: AuthFormProps["onChange"];
  handleSubmit: AuthFormProps["onSubmit"];
}

const labels = { password: "Create Password", confirm_password: "Retype Password" };

/**
 * An error blocks the button but not the fields, so typing can clear a failed request and free the
 * button again. A missing token keeps it blocked.
 */
export const InviteLayoutForm = ({
  formErrors,
  formValues: { error, loading },
  handleChange,
  handleSubmit,
}: InviteLayoutFormProps) => (
  <AuthForm
    action="Join"
    disabled={loading || Boolean(error)}
    error={error}
    footer={<FooterMessage link={contactSettings.supportUrl} message="Need some help?" />}
    label="Join"
    onChange={handleChange}
    onSubmit={handleSubmit}
  >
    <NewPasswordFields labels={labels} errors={formErrors} disabled={loading} />
  </AuthForm>
);
