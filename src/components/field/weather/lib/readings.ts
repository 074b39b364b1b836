/** What fell or grew on one day of a year: inches of rain, or growing degree days. */
export interface DailyReading {
  amount: number;
  /** YYYY-MM-DD */
  date: string;
  /** MM-DD, by which it finds the average of the same day. */
  lookup: string;
}

/** What is usual on a calendar day. */
export interface HistoricalAverage {
  amount: number;
  day: number;
  month: number;
  lookup: string;
}
