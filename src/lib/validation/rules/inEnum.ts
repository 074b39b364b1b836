import type { AnySchema } from "yup";
import { readEnumerations } from "../enumerations";
import type { Rule } from "./Rule";

const isRequired = (schema: AnySchema): boolean =>
  schema.describe().tests.some(({ name }) => name === "required");

export const inEnum = (
  enumName: string,
  // biome-ignore lint/suspicious/noTemplateCurlyInString: the schema fills it
  message = "${path} is invalid",
): Rule<string> => ({
  name: "inEnum",
  message,
  test(value) {
    // The required rule reports an empty value in its own words.
    if (!value && isRequired(this.schema)) return true;

    const enumerations = readEnumerations();
    if (!enumerations) return this.createError({ message: "Source data not loaded" });

    const values = enumerations.find(({ name }) => name === enumName)?.values ?? [];
    if (!values.length) {
      // biome-ignore lint/suspicious/noTemplateCurlyInString: the schema fills it
      return this.createError({ message: "No source data found for ${path}" });
    }
    return value === null || value === undefined || values.some(({ data }) => data === value);
  },
});
