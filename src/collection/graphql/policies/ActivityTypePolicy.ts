import type { FieldFunctionOptions, TypePolicy } from "@apollo/client";
import dayjs from "dayjs";

type ReadField = FieldFunctionOptions["readField"];

const hasStatus = (readField: ReadField, status: string) => readField("status") === status;

const isOverdue = (readField: ReadField): boolean => {
  const date = readField<string>("date");
  return hasStatus(readField, "PLANNED") && Boolean(date) && dayjs().isAfter(date, "day");
};

const getStatusText = (readField: ReadField): string | null => {
  if (hasStatus(readField, "CANCELLED")) return "Cancelled";
  if (hasStatus(readField, "DONE")) return "Done";
  if (!hasStatus(readField, "PLANNED")) return null;
  return isOverdue(readField) ? "Overdue" : "Planned";
};

export const ActivityTypePolicy: TypePolicy = {
  fields: {
    isCancelled: (_, { readField }) => hasStatus(readField, "CANCELLED"),
    isDone: (_, { readField }) => hasStatus(readField, "DONE"),
    isPlanned: (_, { readField }) => hasStatus(readField, "PLANNED"),
    isOverdue: (_, { readField }) => isOverdue(readField),
    statusText: (_, { readField }) => getStatusText(readField),
  },
};
