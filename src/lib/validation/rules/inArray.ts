/*
 * Tests a text against a list that is given directly or resolved from a reference at each test.
 */
import type { MessageParams, Reference } from "yup";
import type { Rule } from "./Rule";

const unresolved = ({ label }: MessageParams) => `${label ?? "this"} is not a valid reference`;

export const inArray = (
  ref: Reference<string[]> | readonly string[],
  // biome-ignore lint/suspicious/noTemplateCurlyInString: the schema fills it
  message = "${path} is invalid",
): Rule<string> => ({
  name: "inArray",
  message,
  test(value) {
    const list: unknown = this.resolve(ref);
    // This comes before the check for absent values, so a reference that leads nowhere fails even
    // for null.
    if (list === undefined) return this.createError({ message: unresolved });
    if (!Array.isArray(list)) {
      // biome-ignore lint/suspicious/noTemplateCurlyInString: the schema fills it
      return this.createError({ message: "${path} is not a valid reference" });
    }
    return value === null || value === undefined || list.includes(value);
  },
});
