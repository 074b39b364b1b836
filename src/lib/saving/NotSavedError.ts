/** The user has been told already, and can try again. */
export class NotSavedError extends Error {
  override name = "NotSavedError";
}
