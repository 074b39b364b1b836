import type { Rule } from "./rules";

/** The rules of each attribute, in the order in which they are tested. */
export type Validation = Record<string, Rule[]>;
/** The first failure of each attribute that has one. */
export type ValidationErrors = Record<string, string>;

/** Judges these attributes by the rules; nothing when all are well. */
export const findErrors = (
  validation: Validation,
  names: string[],
  attributes: Record<string, unknown>,
): ValidationErrors | undefined => {
  const errors = names.flatMap((name) => {
    const failed = validation[name]
      ?.map((rule) => rule(attributes[name], attributes))
      .find(Boolean);
    return failed ? [[name, failed]] : [];
  });
  return errors.length > 0 ? Object.fromEntries(errors) : undefined;
};
