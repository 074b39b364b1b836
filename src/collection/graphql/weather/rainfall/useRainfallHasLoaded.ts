import { type FieldRainfall, historicalRainfall, last24Rainfall } from "./fieldRainfall";
import { useRainfallValue } from "./useRainfallValue";

const hasAnswer = (rainfall: FieldRainfall<unknown>) => rainfall !== undefined;

/** Whether both answers about the fields' rain are in. After a failure nobody has to wait any longer. */
export const useRainfallHasLoaded = (): boolean => {
  const hasLast24 = useRainfallValue(last24Rainfall, hasAnswer);
  const hasRecent = useRainfallValue(historicalRainfall, hasAnswer);
  return hasLast24 && hasRecent;
};
