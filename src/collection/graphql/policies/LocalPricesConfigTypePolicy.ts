import type { TypePolicy } from "@apollo/client";
import { replacedList } from "./replacedList";

/** A farm has only one such record, so it needs no id. */
export const LocalPricesConfigTypePolicy: TypePolicy = {
  fields: { counties: replacedList },
  keyFields: [],
};
