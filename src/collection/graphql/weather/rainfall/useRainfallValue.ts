import type { ReactiveVar } from "@apollo/client";
import { useCallback, useSyncExternalStore } from "react";
import type { FieldRainfall } from "./fieldRainfall";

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
