import { type AnyObjectSchema, type ValidateOptions, ValidationError } from "yup";

/** The messages of a failed validation, nothing after a passed one. Other errors are thrown on. */
const getMessages = (validate: () => void): string[] | undefined => {
  try {
    validate();
  } catch (error) {
    if (ValidationError.isError(error)) return error.errors;
    throw error;
  }
};

/** Checks values that a screen keeps in its own state, as they stand when it asks. */
export const useSchemaValidation = (
  schema: AnyObjectSchema,
  values: Record<string, unknown>,
  options: ValidateOptions = {},
) => ({
  /** One field's messages; nothing when it is valid. */
  errorsAtPath: (path: string) =>
    getMessages(() => schema.validateSyncAt(path, values, { abortEarly: false, ...options })),
  isValid: () => !getMessages(() => schema.validateSync(values, { ...options, abortEarly: false })),
});
