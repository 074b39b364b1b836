import type { FieldRainfall } from "./fieldRainfall";

/** A field's rain: undefined while the first answer is on its way, null when nothing is known. */
export const findRain = <Rain>(
  rainfall: FieldRainfall<Rain>,
  fieldId: number,
): Rain | null | undefined => rainfall && (rainfall.get(fieldId) ?? null);
