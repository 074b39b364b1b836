import type { FieldValues } from "react-hook-form";
import type { AnyObjectSchema, InferType } from "yup";
import { useSaving } from "@/hooks/useSaving";
import { type ChangeRequests, NotSavedError, type RecordRequests } from "@/lib/saving";
import { type SchemaForm, useSchemaForm } from "./useSchemaForm";

interface RecordFormOptions<
  Schema extends AnyObjectSchema,
  Values extends FieldValues,
  Stored extends { id: number },
> {
  /** Says what is right, what the rows are called, and makes of the values what travels. */
  schema: Schema;
  /** The stored record, as it was when the form opened. Without one the form adds a record. */
  record?: Stored;
  /**
   * All that is sent of a record, whether a row shows it or not. Without a record, what a new one
   * starts with.
   */
  toValues: (record?: Stored) => Values;
  requests: RecordRequests<InferType<Schema>, Stored> | ChangeRequests<InferType<Schema>, Stored>;
  /** What the schema's rules ask for beside the values. */
  context?: object;
  /** Closes the form, as a rule. One that stays open learns what it had sent. */
  onSaved: (stored: Stored, sent: Values) => unknown;
}

/**
 * A form that adds a record or changes a stored one. Whatever happens on the way, what was typed stays,
 * and another try stores nothing twice and undoes nobody else's work: `openSaving` tells how.
 */
export const useRecordForm = <
  Schema extends AnyObjectSchema,
  Values extends Record<keyof InferType<Schema>, unknown> & FieldValues,
  Stored extends { id: number },
>({
  context,
  onSaved,
  record,
  requests,
  schema,
  toValues,
}: RecordFormOptions<Schema, Values, Stored>): SchemaForm<Values> => {
  const saving = useSaving({ record, requests, toValues });

  const save = async (values: Values) => {
    try {
      onSaved(await saving.save(values, (each) => schema.cast(each, { context })), values);
    } catch (error) {
      // The form stays open for another try.
      if (!(error instanceof NotSavedError)) throw error;
    }
  };

  const form = useSchemaForm({ context, onSubmit: save, schema, values: toValues(record) });
  return { ...form, giveUp: saving.giveUp };
};
