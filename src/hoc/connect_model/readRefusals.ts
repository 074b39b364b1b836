import { attempt, isPlainObject, mapValues } from "lodash-es";
import { FailedRequestError } from "@/lib/ajax";

const reasons: Record<string, string> = {
  "in use": "This can't be changed while purchases or uses exist",
  "max-length": "This is too long",
};

/** What the server found wrong with single attributes, in words for the user. */
export const readRefusals = (failure: unknown): Record<string, string> => {
  const { cause } = Object(failure);
  if (!(cause instanceof FailedRequestError)) return {};
  const { fields } = Object(attempt(JSON.parse, cause.responseText));
  if (!isPlainObject(fields)) return {};
  return mapValues(fields, (reason) => reasons[String(reason)] ?? "This can't be saved");
};
