import type { WeatherAspect } from "@/components/field/weather";

/** 1.5 inches are 1.5", and 12 units of heat 12 GDD. */
export const formatWithUnit = (amount: number | string, aspect: WeatherAspect): string =>
  `${amount}${aspect === "gdd" ? " GDD" : '"'}`;
