/*
 * Declares the events of the login screen. Email and outcome are null until the caller fills them.
 */
import { eventFactory } from "../eventFactory";

export const LOGIN_FORGOT_PASSWORD_PRESS = eventFactory("Forgot Password Press", {
  context: "Login",
});

export const LOGIN_LOGIN = eventFactory("Login", {
  context: "Login",
  type: "Email",
  dynamic: ["email", "outcome"],
});

export const LOGIN_SIGNUP = eventFactory("Signed Up", {
  context: "Login",
  type: "Email",
  dynamic: ["email", "outcome"],
});
