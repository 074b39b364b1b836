import type { ReactiveVar } from "@apollo/client";
import { useCallback, useSyncExternalStore } from "react";
import { type FieldRainfall, historicalRainfall, last24Rainfall } from "./fieldRainfall";

/** What `select` finds in the rain of all fields. The component is drawn again only when that changes. */
export const useRainfallValue = <Rain, Value>(
  variable: ReactiveVar<FieldRainfall<Rain>>,
  select: (rainfall: FieldRainfall<Rain>) => Value,
): Value => {
  const subscribe = useCallback(
    (onChange: () => void) =>
      // The variable tells only of its next change, but knows a listener again.
      variable.onNextChange(function listen() {
        variable.onNextChange(listen);
        onChange();
      }),
    [variable],
  );
  return useSyncExternalStore(subscribe, () => select(variable()));
};

const hasAnswer = (rainfall: FieldRainfall<unknown>) => rainfall !== undefined;

/** Whether both answers about the fields' rain are in. After a failure nobody has to wait any longer. */
export const useRainfallHasLoaded = (): boolean => {
  const hasLast24 = useRainfallValue(last24Rainfall, hasAnswer);
  const hasRecent = useRainfallValue(historicalRainfall, hasAnswer);
  return hasLast24 && hasRecent;
};

/** Whether the fields' latest rain could not be read, so that nobody takes it for a dry month. */
export const useRainfallHasFailed = (): boolean =>
  useRainfallValue(historicalRainfall, (rainfall) => rainfall === null);

/** A field's rain: undefined while the first answer is on its way, null when nothing is known. */
const findRain = <Rain>(rainfall: FieldRainfall<Rain>, fieldId: number): Rain | null | undefined =>
  rainfall && (rainfall.get(fieldId) ?? null);

/** A field's last 24 hours: undefined while they load, null when nothing is known of them. */
export const useLast24Rainfall = (fieldId: number) =>
  useRainfallValue(last24Rainfall, (rainfall) => findRain(rainfall, fieldId));

/** A field's latest rain: undefined while it loads, null when nothing is known of it. */
export const useRecentRainfall = (fieldId: number) =>
  useRainfallValue(historicalRainfall, (rainfall) => findRain(rainfall, fieldId));
