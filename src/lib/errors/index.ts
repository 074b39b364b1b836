export { RegistrationFailedError } from "./RegistrationFailedError";
export { UnauthorizedError } from "./UnauthorizedError";
