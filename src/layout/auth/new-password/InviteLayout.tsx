/*
 * Connects the invitation form to useNewPassword and, once the password is set, goes on to the
 * screen for a new field.
 */
import { ErrorBoundary } from "@/components/ro-ru/feedback";
import { InviteLayoutForm } from "./InviteLayoutForm";
import { useNewPassword } from "./useNewPassword";

/**
 * The keys must be those of the labels in InviteLayoutForm.
 */
const fields = { password: "", confirm_password: "" };

/** Where the link of an invitation to a farm leads. */
export const InviteLayout = ({ token }: { token?: string }) => {
  const { submit, ...form } = useNewPassword({
    fields,
    token,
    missingToken: "No invite token detected. Please check your email and click on the link given.",
    destination: "fields?new=true",
  });
  return (
    <ErrorBoundary>
      <InviteLayoutForm {...form} handleSubmit={submit} />
    </ErrorBoundary>
  );
};
