import type { NumberSchema } from "yup";

/** Makes an emptied number field an absent value, in place of a number that can't be read. */
export const nanTransform = (
  value: unknown,
  input: unknown,
  schema: Pick<NumberSchema, "spec">,
): unknown => {
  if (input !== "" && !Number.isNaN(input)) return value;
  return schema.spec.nullable ? null : undefined;
};
