/** The record is not stored as the form says it, or nobody knows. The user can try again. */
export class NotSavedError extends Error {
  override name = "NotSavedError";
  /** For the user, where no answer to the change itself says what went wrong. */
  readonly notice?: string;

  constructor(message: string, options: ErrorOptions & { notice?: string }) {
    super(message, options);
    this.notice = options.notice;
  }
}
