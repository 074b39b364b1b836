export { AuthForm } from "./AuthForm";
export { FooterMessage } from "./FooterMessage";
export { Login } from "./login/Login";
export { InviteLayout } from "./new-password/InviteLayout";
export { PasswordResetToken } from "./new-password/PasswordResetToken";
export { PasswordReset } from "./password-reset/PasswordReset";
export { SignUp } from "./sign-up/SignUp";
