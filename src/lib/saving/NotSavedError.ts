/** The record is not stored as the form says it, or nobody knows. The user can try again. */
export class NotSavedError extends Error {
  override name = "NotSavedError";
  /** For the user, where no answer to the change itself says what went wrong. */
  readonly notice?: string;

  /** The user has closed the form, and wants to hear no more of it. */
  readonly isGivenUp: boolean;

  /** The form marks what was refused. */
  readonly isMarked: boolean;

  constructor(
    message: string,
    {
      isGivenUp = false,
      isMarked = false,
      notice,
      ...options
    }: ErrorOptions & { isGivenUp?: boolean; isMarked?: boolean; notice?: string },
  ) {
    super(message, options);
    this.isGivenUp = isGivenUp;
    this.isMarked = isMarked;
    this.notice = notice;
  }
}
