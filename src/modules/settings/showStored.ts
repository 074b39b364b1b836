import { pickBy } from "lodash-es";
import type { FieldValues } from "react-hook-form";
import type { SchemaForm } from "@/components/ro-ru/record-form";

/**
 * Shows in a form that stays open what is stored now, also where somebody else has changed it. What was
 * typed since the form was sent stays, and is still to be saved.
 */
export const showStored = <Values extends FieldValues>(
  form: SchemaForm<Values>,
  stored: Values,
  sent: Values,
): void => {
  const typed = pickBy(form.getValues(), (value, name) => value !== sent[name]);
  form.reset(stored);
  form.reset({ ...stored, ...typed }, { keepDefaultValues: true });
};
