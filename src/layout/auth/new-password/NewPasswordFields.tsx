import { TextField } from "../TextField";
import type { FieldErrors } from "../validation";

interface NewPasswordFieldsProps {
  /** The labels of the password and of its repetition, by the names of the inputs. */
  labels: Record<string, string>;
  errors: FieldErrors;
  disabled: boolean;
}

/** A new password, typed twice. */
export const NewPasswordFields = ({ labels, errors, disabled }: NewPasswordFieldsProps) =>
  Object.entries(labels).map(([name, label]) => (
    <TextField
      key={name}
      label={label}
      name={name}
      type="password"
      autoComplete="new-password"
      error={errors[name]}
      keepMessageLine
      disabled={disabled}
    />
  ));
