/*
 * Computes an activity's status flags and text from its `status` and `date` when they are read.
 * Overdue isn't a status of its own: it is a planned activity whose day is past, for the flag and
 * the text alike.
 */
import type { FieldFunctionOptions, TypePolicy } from "@apollo/client";
import { readToday } from "./readToday";
import { replacedList } from "./replacedList";

type ReadField = FieldFunctionOptions["readField"];

const hasStatus = (readField: ReadField, status: string) => readField("status") === status;

/**
 * Compares days as text, so both must be in a form that sorts by time, such as 2025-03-07. Without
 * a date nothing is past.
 */
const isPast = (day?: string | null) => Boolean(day && day < readToday());

const isOverdue = (readField: ReadField) =>
  hasStatus(readField, "PLANNED") && isPast(readField<string>("date"));

const getStatusText = (readField: ReadField): string | null => {
  switch (readField("status")) {
    case "CANCELLED":
      return "Cancelled";
    case "DONE":
      return "Done";
    case "PLANNED":
      return isPast(readField<string>("date")) ? "Overdue" : "Planned";
    default:
      return null;
  }
};

export const ActivityTypePolicy: TypePolicy = {
  fields: {
    isCancelled: (_, { readField }) => hasStatus(readField, "CANCELLED"),
    isDone: (_, { readField }) => hasStatus(readField, "DONE"),
    // Stays true for an overdue activity, whose status is still PLANNED.
    isPlanned: (_, { readField }) => hasStatus(readField, "PLANNED"),
    isOverdue: (_, { readField }) => isOverdue(readField),
    images: replacedList,
    implements: replacedList,
    inputs: replacedList,
    people: replacedList,
    recordings: replacedList,
    tractors: replacedList,
    statusText: (_, { readField }) => getStatusText(readField),
  },
};
