import dayjs from "dayjs";

/** "Apr 1, 20" */
export const formatShortDate = (day: string): string => dayjs(day).format("MMM D, YY");
