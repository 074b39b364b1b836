import type { TypePolicy } from "@apollo/client";
import { replacedList } from "./replacedList";

/** There is only one. */
export const LocalPricesConfigTypePolicy: TypePolicy = {
  fields: { counties: replacedList },
  keyFields: [],
};
