import { mapValues } from "lodash-es";
import type { AnyObjectSchema, InferType } from "yup";

/** What a stored record may hold where the schema has this value: a text that is missing is an empty one. */
type Held<Value> = string extends Value ? Value | null : Value;

/** The schema's names that a record doesn't have, or holds otherwise than the form. */
export type Unread<Schema extends AnyObjectSchema, Stored> = {
  [Name in keyof InferType<Schema>]-?: Stored extends {
    [Each in Name]?: Held<InferType<Schema>[Name]>;
  }
    ? Name extends keyof Stored
      ? never
      : Name
    : Name;
}[keyof InferType<Schema>];

interface FieldDescription {
  default?: unknown;
  nullable?: boolean;
  type: string;
}

/**
 * The values that a schema names, as the record has them; without a record, the schema's defaults. A text
 * without any is an empty one, and all else null.
 */
export const readValues = (schema: AnyObjectSchema, record?: object): Record<string, unknown> =>
  mapValues(schema.describe().fields, (field: FieldDescription, name) => {
    const value: unknown = record ? Object(record)[name] : field.default;
    return value ?? (field.type === "string" && !field.nullable ? "" : null);
  });
