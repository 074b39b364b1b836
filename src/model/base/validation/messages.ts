/** What the user reads; "{1}" and "{2}" stand for the rule's limits. */
const messages = {
  acceptance: "This field must be accepted",
  date: "This field must be a valid date",
  digits: "This field must be a positive whole number",
  email: "This field must be a valid email",
  equalTo: "This field must be the same as {1}",
  inlinePattern: "This field is invalid",
  integers: "This field must be an integer",
  length: "This field must be {1} characters",
  max: "This field must be less than or equal to {1}",
  maxLength: "This field must be at most {1} characters",
  min: "This field must be greater than or equal to {1}",
  minLength: "This field must be at least {1} characters",
  number: "This field must be a number",
  oneOf: "This field must be one of: {1}",
  phone: "This field must be a valid phone number e.g. (123) 456-7890",
  positiveNumbers: "This field must be a positive number",
  range: "This field must be between {1} and {2}",
  rangeLength: "This field must be between {1} and {2} characters",
  required: "This field is required",
  url: "This field must be a valid url",
} as const;

/**
 * Taken from the table itself, so naming a rule without a text here does not compile.
 */
export type MessageName = keyof typeof messages;

/**
 * Places count from 1 and the array from 0: for "range" with limits 0 and 100, "{1}" takes
 * `limits[0]` and the text ends in "between 0 and 100". A limit that isn't passed would show as
 * "undefined", so callers pass as many as the text has places.
 */
export const fillMessage = (rule: MessageName, limits: unknown[] = []): string =>
  messages[rule].replace(/\{(\d)\}/g, (_, place) => String(limits[place - 1]));
