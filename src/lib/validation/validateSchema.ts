import { type AnyObjectSchema, type InferType, ValidationError } from "yup";

/** What a form holds, checked: its cleaned values, or why it can't be sent. */
type SchemaResult<Schema extends AnyObjectSchema> =
  | { isValid: true; form: InferType<Schema>; errors: Record<string, string>; errorMessages: [] }
  | { isValid: false; form: unknown; errors: Record<string, string>; errorMessages: string[] };

/** Checks all fields of a form at once. The errors are named by path, as "inputs[0].amount". */
export const validateSchema = <Schema extends AnyObjectSchema>(
  schema: Schema,
  fields: unknown,
): SchemaResult<Schema> => {
  try {
    const form = schema.validateSync(fields, { abortEarly: false });
    return { isValid: true, form, errors: {}, errorMessages: [] };
  } catch (error) {
    if (!ValidationError.isError(error)) throw error;
    const failures = error.inner.length ? error.inner : [error];
    const errors = Object.fromEntries(failures.map(({ path = "", message }) => [path, message]));
    return { isValid: false, form: fields, errors, errorMessages: error.errors };
  }
};
