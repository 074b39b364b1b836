import { ActivityInputInputSchema } from "@/collection/graphql/activities";
import { isValidDate } from "@/lib/validation";
import type { ActivityBulkAttributes, ActivityFormData, InputRow } from "./ActivityFormData";

const validateInput = (input: InputRow): boolean => ActivityInputInputSchema.isValidSync(input);

/** Whether the form may be saved. The rows of the inputs say by themselves what is wrong with them. */
export const validate = (
  { date, inputs, isWorkOrder, people, type }: ActivityFormData,
  bulkCreateAttributes: readonly ActivityBulkAttributes[],
): boolean =>
  isValidDate(date) &&
  bulkCreateAttributes.length > 0 &&
  !bulkCreateAttributes.some(({ isDrawing }) => isDrawing) &&
  Boolean(type) &&
  inputs.every(validateInput) &&
  (!isWorkOrder || people.length === 1);
