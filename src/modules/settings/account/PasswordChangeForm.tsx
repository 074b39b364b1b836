/*
 * Changes the user's password and puts what the server refuses next to the field concerned. A
 * submit sends the current and the new password, while the repeated one serves only the check in
 * the form. Success ends in a notice and a fresh form, failure in messages at the fields or in one
 * general warning.
 */
import { camelCase } from "lodash-es";
import { useRef, useState } from "react";
import { getRefusal, restClient } from "@/collection/graphql/clients";
import { updatePassword } from "@/collection/graphql/users";
import { ControlledFormGroup } from "@/components/ro-ru/form";
import { Input } from "@/components/ro-ru/input";
import { useSchemaForm } from "@/components/ro-ru/record-form";
import { useWarning } from "@/hooks/useWarning";
import { explainFailure } from "@/lib/ajax";
import { notify } from "@/lib/channel";
import type { Change } from "@/lib/saving";
import { SettingsForm } from "../SettingsForm";
import { PasswordChangeFormSchema } from "./PasswordChangeFormSchema";

/**
 * The starting values are also the source of the `Passwords` type, so a field added here is known
 * to `drawRow` and `change` too.
 */
const empty = { currentPassword: "", newPassword: "", passwordConfirm: "" };

type Passwords = typeof empty;

/** What the server says of a new password, in words. */
const messages = new Map([
  ["min-length", "New Password must be at least 8 characters."],
  ["unchanged", "New Password can not be the same as the old password."],
]);

/** The fields that the server has refused, each with its codes. */
const readRefusedFields = (error: unknown) => {
  // `Object` turns a missing refusal into an empty object, so an error that names no fields gives
  // an empty map instead of throwing here.
  const { fields = {} } = Object(getRefusal(error));
  // One code and a list of codes end up alike: { new_password: "min-length" } becomes
  // "newPassword" with ["min-length"].
  return new Map(
    Object.entries(fields).map(([name, codes]) => [camelCase(name), [codes].flat().map(String)]),
  );
};

const PasswordForm = ({ onChanged }: { onChanged: () => void }) => {
  const { takeBack, warn } = useWarning();

  // Uses `form`, which is declared further down. That works because this runs only after a submit,
  // when `form` has long been set.
  const refuse = (error: unknown) => {
    const fields = readRefusedFields(error);
    // The first code that has words in `messages` is told, and codes without words are passed
    // over.
    const newPassword = fields.get("newPassword")?.find((code) => messages.has(code));
    if (fields.has("currentPassword")) {
      form.setError("currentPassword", { message: "Current Password is incorrect." });
    }
    if (newPassword) form.setError("newPassword", { message: messages.get(newPassword) });
    // The general warning is for failures that name no field, such as a lost answer.
    if (!fields.size) warn(explainFailure(error) ?? "An error occurred");
  };

  const change = async ({ currentPassword, newPassword }: Passwords, { headers }: Change) => {
    // The warning of an earlier try goes before the next one starts, so it can't stand beside the
    // new outcome.
    takeBack();
    try {
      await restClient.mutate({
        // The old password counts no more if only the answer was lost: by these the server knows the try.
        context: { headers },
        mutation: updatePassword,
        variables: { input: { currentPassword, newPassword } },
      });
      notify("Changes saved.");
      // Reached only once the mutation has succeeded. After a failure the form stays mounted with
      // what was typed.
      onChanged();
    } catch (error) {
      refuse(error);
    }
  };

  const form = useSchemaForm({ onSubmit: change, schema: PasswordChangeFormSchema, values: empty });

  // Called as a function, not drawn as a component: a component defined in here would be a new
  // type at each render, and its input would be mounted anew and lose the focus.
  const drawRow = (name: keyof Passwords, autoComplete: string) => (
    <ControlledFormGroup
      name={name}
      optional={false}
      render={({ field }) => (
        <Input {...field} autoComplete={autoComplete} controlled display="block" type="password" />
      )}
      stretch
    />
  );
  return (
    <SettingsForm disabledUntilValid form={form} submitText="Change Password">
      {drawRow("currentPassword", "current-password")}
      {drawRow("newPassword", "new-password")}
      {drawRow("passwordConfirm", "new-password")}
    </SettingsForm>
  );
};

/** Each change has a form of its own. One that was only emptied asks for what it lacks once it is left. */
export const PasswordChangeForm = () => {
  // Serves as the form's key. Going from 0 to 1 makes React drop the old form, passwords and
  // messages included, and mount an empty one.
  const [count, setCount] = useState(0);
  const place = useRef<HTMLDivElement>(null);
  const startAnew = () => {
    setCount(count + 1);
    // The focused button or field vanishes with the old form, so the focus moves to the wrapper,
    // which stays. Its tabIndex of -1 lets code focus it but keeps it out of the Tab order.
    place.current?.focus({ preventScroll: true });
  };
  return (
    <div ref={place} style={{ outline: "none" }} tabIndex={-1}>
      <PasswordForm key={count} onChanged={startAnew} />
    </div>
  );
};
