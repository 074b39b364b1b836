import { useEffect, useState } from "react";
import { useRainfallHasLoaded } from "@/collection/graphql/weather";
import { isRainOrder } from "../filters/useSortedFields";

/** Milliseconds after which the list shows without the rain. */
const LONGEST_WAIT = 10_000;

/** Whether the list must still wait for the rain that orders it. A service that hangs can't lock it. */
export const useRainfallWait = (sortCriteria: string): boolean => {
  const hasLoaded = useRainfallHasLoaded();
  const [isOver, setOver] = useState(false);
  const isWaiting = isRainOrder(sortCriteria) && !hasLoaded && !isOver;
  useEffect(() => {
    if (!isWaiting) return undefined;
    const timer = setTimeout(() => setOver(true), LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, [isWaiting]);
  return isWaiting;
};
