/**
 * Writes figures in whole units, with 1000 bytes to the kilobyte.
 */
export const toKilobytes = (bytes: number): string => `${(bytes / 1000).toFixed(0)} kB`;

export const toMilliseconds = (time: number): string => `${time.toFixed(0)} ms`;
