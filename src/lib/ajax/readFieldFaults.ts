import { attempt } from "lodash-es";

/** A refused GraphQL change tells of itself in its errors, any other in the answer's text. */
const readRefusal = (failure: unknown): unknown => {
  const { bodyText, errors, responseText } = Object(failure);
  return Object(errors?.[0]).extensions ?? attempt(JSON.parse, responseText ?? bodyText);
};

/** What is wrong with the fields of a change that the server has refused: the reasons, by the fields' names. */
export const readFieldFaults = (failure: unknown): Record<string, string> =>
  Object(Object(readRefusal(failure)).fields);
