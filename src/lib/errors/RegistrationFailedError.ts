/** The server refused to sign a new user up. */
export class RegistrationFailedError extends Error {
  override name = "RegistrationFailedError";
}
