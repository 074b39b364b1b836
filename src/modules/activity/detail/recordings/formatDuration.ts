/**
 * Drops fractions of a second and counts negative values as zero. Hours appear from 3600 seconds
 * on and don't wrap at 24.
 */
const pad = (value: number) => String(value).padStart(2, "0");

/** Seconds as "5:07", or with hours as "1:05:07". */
export const formatDuration = (seconds: number, { withHours = seconds >= 3600 } = {}): string => {
  const whole = Math.max(0, Math.floor(seconds));
  const [hours, minutes] = [Math.floor(whole / 3600), Math.floor(whole / 60) % 60];
  const rest = pad(whole % 60);
  return withHours ? `${hours}:${pad(minutes)}:${rest}` : `${minutes}:${rest}`;
};
