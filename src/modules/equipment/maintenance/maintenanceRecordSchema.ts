import { array, date, number, object, string } from "yup";
import { nanTransform } from "@/lib/validation";

/** Hours may be left empty, as in a record without them. */
const hours = () => number().transform(nanTransform).nullable().moreThan(0);

export const maintenanceRecordSchema = object({
  date: date().label("Date").required(),
  equipment: object().label("Equipment").nullable().required().default(undefined),
  engineHours: hours().label("Engine hours"),
  laborHours: hours().label("Labor hours"),
  notes: string()
    .label("Notes")
    .trim()
    .transform((notes) => notes ?? "")
    .nullable(),
  people: array(number().required())
    .label("Person")
    .min(1, "At least 1 person is required")
    .default([]),
});
