/*
 * Runs a yup schema synchronously and turns its failures into the nested errors object that
 * react-hook-form expects.
 */
import { set } from "lodash-es";
import type { FieldValues, Resolver } from "react-hook-form";
import { type AnyObjectSchema, ValidationError } from "yup";

/** Lets a schema judge a form's values: each field gets its first message. */
export const createResolver =
  <Values extends FieldValues>(schema: AnyObjectSchema): Resolver<Values, object | undefined> =>
  (values, context) => {
    try {
      return { errors: {}, values: schema.validateSync(values, { abortEarly: false, context }) };
    } catch (error) {
      if (!ValidationError.isError(error)) throw error;
      const failures = error.inner.length ? error.inner : [error];
      const errors = {};
      // Later writes win, so going backwards leaves the first failure of each path: with A then B
      // for "name", B is set and A replaces it.
      for (const { message, path = "root", type = "invalid" } of [...failures].reverse()) {
        set(errors, path, { message, type });
      }
      return { errors, values: {} };
    }
  };
