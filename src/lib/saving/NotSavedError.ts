/** The record is not stored as the form says it, or nobody knows. The user can try again. */
export class NotSavedError extends Error {
  override name = "NotSavedError";
  /** For the user, where no answer to the change itself says what went wrong. */
  readonly notice?: string;

  /** The user has closed the form, and wants to hear no more of it. */
  readonly isGivenUp: boolean;

  constructor(
    message: string,
    {
      isGivenUp = false,
      notice,
      ...options
    }: ErrorOptions & { isGivenUp?: boolean; notice?: string },
  ) {
    super(message, options);
    this.isGivenUp = isGivenUp;
    this.notice = notice;
  }
}
