/*
 * Declares one field list event, whose properties are all fixed.
 */
import { eventFactory } from "../eventFactory";

export const FIELD_LIST_TRIGGER = eventFactory("Trigger", {
  context: "Field List",
  action: "Create",
  entity: "Field",
});
