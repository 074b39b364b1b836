export { getPasswordResetToken } from "./getPasswordResetToken";
export { requestLogin } from "./requestLogin";
export { finishLogout, requestLogout } from "./requestLogout";
export { type NewPassword, requestNewPassword } from "./requestNewPassword";
export { requestRegistration, type UserRegistration } from "./requestRegistration";
