/*
 * Hands a field's attachments, crops and production history to the shared `replacedList` policy.
 */
import type { TypePolicy } from "@apollo/client";
import { replacedList } from "./replacedList";

export const FieldTypePolicy: TypePolicy = {
  fields: {
    attachments: replacedList,
    crops: replacedList,
    productionHistory: replacedList,
  },
};
