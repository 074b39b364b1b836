import type { AnyObjectSchema, InferType } from "yup";
import { useSaving } from "@/hooks/useSaving";
import { type ChangeRequests, NotSavedError, type RecordRequests } from "@/lib/saving";
import { readValues, type Unread } from "./readValues";
import { type SchemaForm, useSchemaForm } from "./useSchemaForm";

interface RecordFormOptions<
  Schema extends AnyObjectSchema,
  Own extends object,
  Stored extends { id: number },
> {
  /** Says what is right, what the rows are called, and makes of the values what travels. */
  schema: Schema;
  /** The stored record, as it was when the form opened. Without one the form adds a record. */
  record?: Stored;
  /**
   * What the form holds otherwise than the record, as `fieldId` for its `field`; without a record, what
   * a new one starts with. All else that the schema names is read from the record by its name, and
   * starts with the schema's default.
   */
  toValues?: (record?: Stored) => Own;
  requests: RecordRequests<InferType<Schema>, Stored> | ChangeRequests<InferType<Schema>, Stored>;
  /** What the schema's rules ask for beside the values. */
  context?: object;
  /** Closes the form, as a rule. One that stays open learns what it had sent. */
  onSaved: (stored: Stored, sent: FormValues<Schema, Own>) => unknown;
}

type FormValues<Schema extends AnyObjectSchema, Own> = Omit<InferType<Schema>, keyof Own> & Own;

/** Asks for `toValues` where the record lacks names of the schema. */
type Demand<Missing extends PropertyKey, Stored> = [Missing] extends [never]
  ? unknown
  : { toValues: (record?: Stored) => Record<Missing, unknown> };

/**
 * A form that adds a record or changes a stored one. Whatever happens on the way, what was typed stays,
 * and another try stores nothing twice and undoes nobody else's work: `openSaving` tells how.
 */
export const useRecordForm = <
  Schema extends AnyObjectSchema,
  Stored extends { id: number },
  Own extends object = object,
>({
  context,
  onSaved,
  record,
  requests,
  schema,
  toValues,
}: RecordFormOptions<Schema, Own, Stored> & Demand<Unread<Schema, Stored>, Stored>): SchemaForm<
  FormValues<Schema, Own>
> => {
  type Values = FormValues<Schema, Own>;
  // The options' type sees to it that the record and `toValues` have all names of the schema.
  const read = (stored?: Stored) =>
    ({ ...readValues(schema, stored), ...toValues?.(stored) }) as Values;
  const saving = useSaving({ record, requests, toValues: read });

  const save = async (values: Values) => {
    try {
      onSaved(await saving.save(values, (each) => schema.cast(each, { context })), values);
    } catch (error) {
      // The form stays open for another try.
      if (!(error instanceof NotSavedError)) throw error;
    }
  };

  const form = useSchemaForm({ context, onSubmit: save, schema, values: read(record) });
  return { ...form, giveUp: saving.giveUp };
};
