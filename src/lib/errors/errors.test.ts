/*
 * Checks that `SentryInfoError` splits its options: `cause` goes to the standard error field, the
 * rest into `extra`.
 */
import { expect, it } from "vitest";
import { SentryInfoError } from "./SentryInfoError";

it("carries its facts to the report, and its cause as every error", () => {
  const cause = new Error("cause");
  const error = new SentryInfoError("message", { cause, test: true });
  expect(error).toMatchObject({ message: "message", cause });
  expect(error.getContext()).toEqual({ extra: { test: true } });
});
