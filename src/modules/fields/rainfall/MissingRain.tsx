import { useRainfallHasFailed } from "@/collection/graphql/weather";

/** Stands where a field's rain is not known. */
export const MissingRain = () =>
  useRainfallHasFailed() ? "Rainfall data could not be loaded" : "No rainfall data is available";
