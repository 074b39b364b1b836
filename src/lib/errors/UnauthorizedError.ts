/** The server refused the token of a password reset or an invitation. */
export class UnauthorizedError extends Error {
  override name = "UnauthorizedError";
}
