/*
 * Declares the report download event, with the report's name and type.
 */
import { eventFactory } from "../eventFactory";

export const REPORT_DOWNLOAD = eventFactory("Report Download", {
  dynamic: ["report_name", "type"],
});
