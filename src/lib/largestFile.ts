/** Counts megabytes. The farm server keeps no larger files; it reads this too. */
export const LARGEST_FILE = 25;
