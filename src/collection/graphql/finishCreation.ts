import { isEqual } from "lodash-es";
import { createChangeKey } from "@/lib/ajax";

/** A creation that got no answer: the farm may hold the record. */
export interface UnansweredCreation<Values> {
  sent: Values;
  /** By which the farm knows the request again. */
  key: string;
  /** Known once the farm has answered a repetition. */
  id?: number;
}

interface Requests<Values, Stored extends { id: number }> {
  create: (values: Values, key: string) => Promise<Stored | null | undefined>;
  update: (id: number, values: Values) => Promise<Stored | null | undefined>;
}

export const beginCreation = <Values>(sent: Values): UnansweredCreation<Values> => ({
  key: createChangeKey(),
  sent,
});

/**
 * Sends the very same request once more: the farm makes it once, and tells what it has stored. What
 * the user has changed since then is a change of that record.
 */
export const finishCreation = async <Values, Stored extends { id: number }>(
  creation: UnansweredCreation<Values>,
  values: Values,
  { create, update }: Requests<Values, Stored>,
): Promise<Stored | null | undefined> => {
  if (creation.id === undefined) {
    const stored = await create(creation.sent, creation.key);
    if (!stored || isEqual(values, creation.sent)) return stored;
    creation.id = stored.id;
  }
  return update(creation.id, values);
};
