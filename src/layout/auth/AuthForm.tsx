/*
 * Lays out a form in a sheet over the whole window, with a picture in a second column. It keeps no
 * field values: the caller passes the fields as children and hears of input and submission through
 * its handlers. `useFormFocus` receives `disabled` and `error`, and its refs sit on the form and
 * on the message box.
 */
import type { ReactNode } from "react";
import { Button } from "@/components/ro-ru/button";
import { Form, type FormProps } from "@/components/ro-ru/form";
import { Col } from "@/components/ro-ru/grid";
import { Logo } from "@/components/ro-ru/logo";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { WarningBanner } from "@/components/warning-banner";
import { AuthFormBanner } from "./AuthFormBanner";
import { AuthSheet } from "./AuthSheet";
import { styles } from "./authStyles";
import { useFormFocus } from "./useFormFocus";

export interface AuthFormProps extends Pick<FormProps, "onChange"> {
  /** The caption of the submit button. */
  action: string;
  /** The fields. */
  children: ReactNode;
  copy?: ReactNode;
  /**
   * Turns off the submit button. The fields aren't told, so the caller has to disable those.
   */
  disabled?: boolean;
  error?: ReactNode;
  footer?: ReactNode;
  /** Stands in place of the logo. */
  heading?: ReactNode;
  label?: string;
  onSubmit: NonNullable<FormProps["onSubmit"]>;
}

/** The form of every screen on the way into the app, with a country road beside it. */
export const AuthForm = ({
  action,
  children,
  copy,
  disabled = false,
  error,
  footer,
  heading = <Logo size="sm" />,
  label,
  onChange,
  onSubmit,
}: AuthFormProps) => {
  const { css } = kitStyleSheet;
  const { form, message, followSubmission } = useFormFocus({ disabled, error });
  const submit: AuthFormProps["onSubmit"] = (event) => {
    // Comes before the caller's handler, so the submission is already followed when that one
    // changes `error` or `disabled`.
    followSubmission();
    onSubmit(event);
  };
  const picture = (
    <Col xs={0} md={8} className={css(styles.sideColumn)}>
      <div className={css(styles.sideBackground)} />
    </Col>
  );

  // The alert box is drawn even without an error, since screen readers announce text more reliably
  // when it enters a region that already exists.
  return (
    <AuthSheet side={picture}>
      {heading}
      <AuthFormBanner mt="10px" />
      <Form ref={form} onChange={onChange} onSubmit={submit}>
        {label && <h1>{label}</h1>}
        {copy && <div className={css(styles.copyText)}>{copy}</div>}
        <div ref={message} role="alert" className={css(styles.message)}>
          {error && <WarningBanner message={error} />}
        </div>
        <div className={css(styles.formContainer)}>{children}</div>
        <Button color="primary" display="block" size="lg" type="submit" disabled={disabled}>
          {action}
        </Button>
        {footer}
      </Form>
    </AuthSheet>
  );
};
