/*
 * Checks a scale ticket's values: the date and the net amount must be given, while the other
 * amounts may be null.
 */
import { number, object, string } from "yup";
import { nanTransform } from "@/lib/validation";

const amount = () => number().transform(nanTransform).nullable();

/** What is right in a scale ticket. */
export const scaleTicketSchema = object({
  date: string().required("Please select a date"),
  dockAmount: amount(),
  grossAmount: amount(),
  moisturePercentage: amount().max(100),
  netAmount: amount().required("required"),
  netWeight: amount(),
  ticketId: string().nullable(),
});
