export { finishLogout, requestLogout } from "./requestLogout";
export {
  getPasswordResetToken,
  type NewPassword,
  requestLogin,
  requestNewPassword,
  requestRegistration,
  type UserRegistration,
} from "./sessionRequests";
