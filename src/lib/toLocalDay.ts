const pad = (part: number) => String(part).padStart(2, "0");

/** The day of a moment where the user is, as "2024-03-09". Such texts are ordered as the days are. */
export const toLocalDay = (moment: Date): string =>
  [moment.getFullYear(), pad(moment.getMonth() + 1), pad(moment.getDate())].join("-");
