const dates = new Intl.DateTimeFormat("en-US", {
  day: "2-digit",
  month: "2-digit",
  timeZone: "UTC",
  year: "numeric",
});

/** Writes a stored day, "2018-10-24", as "10/24/2018" in every time zone. */
export const formatDate = (date?: Date | string | null): string => {
  const time = date ? new Date(date) : undefined;
  return time && !Number.isNaN(time.getTime()) ? dates.format(time) : "--";
};
