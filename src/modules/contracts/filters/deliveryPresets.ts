/*
 * Offers ready-made delivery periods and turns a chosen one into the two date fields of the
 * contract filters.
 */
import dayjs from "dayjs";
import { toLocalDay } from "@/lib/toLocalDay";

/**
 * Read at each call, so a page left open past midnight uses the new day.
 */
const today = () => dayjs().startOf("day");

/** Periods up to today, each with its first day. */
const presets = {
  today: { label: "Today", getStart: today },
  last7: { label: "Last 7 days", getStart: () => today().subtract(7, "days") },
  last30: { label: "Last 30 days", getStart: () => today().subtract(30, "days") },
  last6months: { label: "Last 6 months", getStart: () => today().subtract(6, "months") },
  ytd: { label: "Year to date", getStart: () => today().startOf("year") },
};

type Preset = keyof typeof presets;

const names: readonly Preset[] = ["today", "last7", "last30", "last6months", "ytd"];

export const deliveryPresets = names.map((value) => ({ label: presets[value].label, value }));

/**
 * On 15 March, last7 gives 8 March as start and 15 March as end.
 */
export const getPresetDates = (preset: Preset) => ({
  deliveryEndDate: toLocalDay(today().toDate()),
  deliveryStartDate: toLocalDay(presets[preset].getStart().toDate()),
});
