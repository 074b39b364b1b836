import { date, type Reference } from "yup";
import type { Rule } from "./Rule";

/** A day without a time is its start here, as in date schemas. */
const toTime = (value: unknown) => date().cast(value, { assert: false })?.getTime() ?? Number.NaN;

export const before = (
  ref: Reference<Date> | Date | string,
  // biome-ignore lint/suspicious/noTemplateCurlyInString: the schema fills it
  message = "${path} must be before the specified date",
): Rule<Date> => ({
  name: "before",
  message,
  skipAbsent: true,
  test(value) {
    const limit: unknown = this.resolve(ref);
    if (limit === null || limit === undefined) return true;
    return toTime(value) < toTime(limit);
  },
});
