/*
 * Lays out the fields for a new account, with a link to the login above and the terms below. It
 * keeps no state: changes go up to SignUp through handleChange, and errors and progress come back
 * as props. The inputs aren't given their values; the password is passed in only to decide whether
 * it can be shown.
 */
import type { FormProps } from "@/components/ro-ru/form";
import { Col, Row } from "@/components/ro-ru/grid";
import { Link } from "@/components/ro-ru/link";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { contactSettings } from "@/lib/settings";
import { AuthForm } from "../AuthForm";
import { styles } from "../authStyles";
import type { FormProgress } from "../FormProgress";
import { PasswordField } from "../PasswordField";
import { TextField } from "../TextField";
import type { FieldErrors } from "../validation";

interface SignUpFormProps {
  /**
   * Messages by the name of the input: empty before the first submission, and false for a field
   * that was found correct.
   */
  formErrors: FieldErrors;
  formValues: FormProgress & { password: string };
  handleChange: FormProps["onChange"];
  handlePasswordFieldToggle: () => void;
  handleSubmit: () => void;
  obfuscatePassword: boolean;
}

/**
 * This and the footer depend on no props, so they are built once, when the module loads.
 */
const copy = (
  <>
    Already have an account? <Link href="/#login">Sign in now</Link>
  </>
);

const footer = (
  <div className={kitStyleSheet.css(styles.footerContainer)}>
    By creating an account you agree to our{" "}
    <Link href={contactSettings.termsUrl} target="_blank" rel="noopener noreferrer">
      terms of service
    </Link>
  </div>
);

/**
 * The button that shows the password appears with its first character and goes when the field is
 * emptied. PasswordField sets its own name and label, so it gets its error and disabled state
 * directly instead of through field.
 */
export const SignUpForm = ({
  formErrors,
  formValues: { error, loading, password },
  handleChange,
  handlePasswordFieldToggle,
  handleSubmit,
  obfuscatePassword,
}: SignUpFormProps) => {
  // Ties an input to its error by one name: field("phone") gives the name phone, the message in
  // formErrors.phone and the disabled state. A misspelt name would compile, but its error would
  // never show.
  const field = (name: string) => ({ name, error: formErrors[name], disabled: loading });
  return (
    <AuthForm
      action="Create account"
      copy={copy}
      disabled={loading}
      error={error}
      footer={footer}
      label="Create an account"
      onChange={handleChange}
      onSubmit={handleSubmit}
    >
      <Row>
        <Col xs md={6}>
          <TextField {...field("first_name")} label="First name" autoComplete="given-name" />
        </Col>
        <Col xs md={6}>
          <TextField {...field("last_name")} label="Last name" autoComplete="family-name" />
        </Col>
      </Row>
      {/* Else password managers would take the postal code for the user's name. */}
      <TextField {...field("email")} label="Email" type="email" autoComplete="username" />
      <Row>
        <Col xs md={6}>
          <TextField {...field("phone")} label="Phone number" autoComplete="tel" inputMode="tel" />
        </Col>
        <Col xs md={6}>
          <TextField {...field("postal_code")} label="Postal code" autoComplete="postal-code" />
        </Col>
      </Row>
      <PasswordField
        error={formErrors.password}
        disabled={loading}
        autoComplete="new-password"
        obfuscatePassword={obfuscatePassword}
        onToggle={password ? handlePasswordFieldToggle : undefined}
      />
    </AuthForm>
  );
};
