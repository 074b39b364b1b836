/*
 * Turns a stored enterprise and a new postal code into the input of an update, cast by the schema
 * and without the keys it doesn't know or the values it rejects.
 */
import { omit } from "lodash-es";
import { ValidationError } from "yup";
import { UpdateEnterpriseInputSchema } from "@/collection/graphql/enterprise";
import type { EnterpriseFragment, UpdateEnterpriseInput } from "@/collection/graphql/generated";

const findInvalidFields = (values: object): string[] => {
  try {
    // All errors are collected, since each wrong value has to be found in this one pass.
    UpdateEnterpriseInputSchema.validateSync(values, { abortEarly: false });
    return [];
  } catch (error) {
    if (!ValidationError.isError(error)) throw error;
    return error.inner.flatMap(({ path }) => path ?? []);
  }
};

/** The farm as it stands with another postal code, without stored values that would be refused. */
export const buildEnterpriseInput = (
  enterprise: EnterpriseFragment,
  postalCode: string,
): UpdateEnterpriseInput => {
  const values = { ...enterprise, postalCode };
  const input = UpdateEnterpriseInputSchema.cast(values, { assert: false, stripUnknown: true });
  // `omit` takes paths, so a wrong value inside a nested object can be left out without its
  // neighbors.
  return omit(input, findInvalidFields(values));
};
