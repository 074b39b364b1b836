/*
 * Checks the rules for an address, a repeated password and a new account, apart from any form. The
 * judges return an entry for each field they look at: a message when it is wrong, false when it is
 * right. So hasErrors has to look at the values, not at whether there are keys.
 */
import { describe, expect, it } from "vitest";
import { getEmailErrors, getResetErrors, getSignUpErrors, hasErrors } from "./validation";

const mismatch = "Passwords do not match.";
const short = "This field must have at least 8 characters";

it.each([
  ["ruth@example.com", false],
  ["invalid", "Invalid email"],
  ["", "Invalid email"],
])("the address %j is judged %j", (email, expected) => {
  expect(getEmailErrors({ email })).toEqual({ email: expected });
});

// Both names of the repetition are covered, as the two forms use different ones. Two empty
// passwords match, so only the length is wrong. "8 letter" has exactly 8 characters and passes,
// and "8 Letter" differs from it by case alone.
it.each([
  [
    { password: "", password_confirm: "" },
    { password: short, password_confirm: false },
  ],
  [
    { password: "", confirm_password: "" },
    { password: short, confirm_password: false },
  ],
  [
    { password: "8 letter", password_confirm: "8 letter" },
    { password: false, password_confirm: false },
  ],
  [
    { password: "8 letter", confirm_password: "8 Letter" },
    { password: false, confirm_password: mismatch },
  ],
])("the new password %j is judged %j", (values, expected) => {
  expect(getResetErrors(values)).toEqual(expected);
});

describe("a new account", () => {
  // Valid as it stands, so an error found below comes from the one changed field. Its postal code
  // has 10 characters, which still pass; the 11 of the last case don't.
  const account = {
    email: "nora@example.com",
    first_name: "Nora",
    last_name: "Lind",
    password: "8 letter",
    phone: "11111",
    postal_code: "1234567890",
  };

  it("needs every field", () => {
    const empty = {
      email: "",
      first_name: "",
      last_name: "",
      password: "",
      phone: "",
      postal_code: "",
    };
    expect(getSignUpErrors(empty)).toEqual({
      email: "Invalid email",
      first_name: "Required",
      last_name: "Required",
      password: short,
      phone: "Required",
      postal_code: "Required",
    });
  });

  it.each([
    [{}, []],
    [{ email: "invalid" }, ["email"]],
    [{ password: "four" }, ["password"]],
    [{ postal_code: "12345678901" }, ["postal_code"]],
  ])("with %j has errors in %j", (changes, wrong) => {
    const errors = getSignUpErrors({ ...account, ...changes });
    // Keeps the names whose entry is a message, as the correct fields are listed too, with false.
    expect(Object.keys(errors).filter((name) => errors[name])).toEqual(wrong);
    expect(hasErrors(errors)).toBe(wrong.length > 0);
  });
});
