/*
 * Checks the forms for signing up, resetting a password and giving an e-mail address. The getters
 * return a record with an entry for each field they check, built as `failed && message`, so a
 * valid field holds false and a faulty one its text. `hasErrors` then reduces such a record to one
 * boolean. Nothing is kept between calls.
 */
import { isEmail } from "@/lib/validation";

const EMAIL_INVALID = "Invalid email";
const PASSWORD_INVALID = "This field must have at least 8 characters";
const POSTAL_CODE_INVALID = "This field must have no more than 10 characters";

/** What is wrong with each field by its name; false for a valid one. */
export type FieldErrors = Record<string, string | false>;

export interface RepeatedPassword {
  password: string;
  /** The screens differ in how they call the repetition. */
  confirm_password?: string;
  password_confirm?: string;
}

interface Account {
  email: string;
  first_name: string;
  last_name: string;
  password: string;
  phone: string;
  postal_code: string;
}

const isValidPassword = (password: string): boolean => password.length >= 8;

const isValidPostalCode = (postalCode: string): boolean => postalCode.length <= 10;

const isConfirmedPassword = (password: string, repetition?: string): boolean =>
  password === repetition;

const getPasswordError = (password: string) => !isValidPassword(password) && PASSWORD_INVALID;

const getRequiredError = (value: string) => !value && "Required";

export const getEmailErrors = ({ email }: { email: string }): FieldErrors => ({
  email: !isEmail(email) && EMAIL_INVALID,
});

export const getResetErrors = (values: RepeatedPassword): FieldErrors => {
  // The key's presence decides, not its value: `{ password, confirm_password: undefined }` is
  // still judged and reported under `confirm_password`. With neither key the mismatch lands under
  // `password_confirm`.
  const repetition = Object.hasOwn(values, "confirm_password")
    ? "confirm_password"
    : "password_confirm";
  const isConfirmed = isConfirmedPassword(values.password, values[repetition]);
  return {
    password: getPasswordError(values.password),
    [repetition]: !isConfirmed && "Passwords do not match.",
  };
};

/**
 * An empty postal code gets "Required" and its length is not looked at. A filled one passes with
 * 10 characters and fails with 11.
 */
export const getSignUpErrors = (account: Account): FieldErrors => ({
  ...getEmailErrors(account),
  first_name: getRequiredError(account.first_name),
  last_name: getRequiredError(account.last_name),
  password: getPasswordError(account.password),
  phone: getRequiredError(account.phone),
  postal_code:
    getRequiredError(account.postal_code) ||
    (!isValidPostalCode(account.postal_code) && POSTAL_CODE_INVALID),
});

export const hasErrors = (errors: FieldErrors): boolean => Object.values(errors).some(Boolean);
