import { toLocalDay } from "@/lib/toLocalDay";

interface Dated {
  /** Reads "2024-04-15". */
  date?: string | null;
  status?: string | null;
}

/** The form calls done work "COMPLETED". */
const isDoneActivity = ({ status }: Dated): boolean => status === "DONE" || status === "COMPLETED";

const isCancelledActivity = ({ status }: Dated): boolean => status === "CANCELLED";

const isPlannedActivity = ({ status }: Dated): boolean => status === "PLANNED";

/** Planned for a day that is over. */
const isOverdueActivity = ({ date, status }: Dated, today = toLocalDay(new Date())): boolean =>
  status === "PLANNED" && /^\d{4}/.test(date ?? "") && String(date) < today;

export interface StatusFlags {
  isCancelled: boolean;
  isDone: boolean;
  /** Overdue work is still planned. */
  isPlanned: boolean;
  isOverdue: boolean;
  statusText: "" | "Cancelled" | "Done" | "Overdue" | "Planned";
}

/** How far the work is, for those who read a list. */
export const describeStatus = (activity: Dated, today?: string): StatusFlags => {
  const flags = {
    isCancelled: isCancelledActivity(activity),
    isDone: isDoneActivity(activity),
    isPlanned: isPlannedActivity(activity),
    isOverdue: isOverdueActivity(activity, today),
  };
  if (flags.isCancelled) return { ...flags, statusText: "Cancelled" };
  if (flags.isDone) return { ...flags, statusText: "Done" };
  if (flags.isOverdue) return { ...flags, statusText: "Overdue" };
  return { ...flags, statusText: flags.isPlanned ? "Planned" : "" };
};
