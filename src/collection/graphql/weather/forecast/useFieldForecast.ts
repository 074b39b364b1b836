import { useEffect, useState } from "react";
import { useReleaseFeature } from "@/hooks";
import {
  FORECAST_LIFETIME,
  forgetForecast,
  shareForecast,
  type WeatherForecast,
} from "./getForecast";

interface FieldForecast {
  /** Whether there are forecasts at all. */
  enabled: boolean;
  forecast?: WeatherForecast;
  /** Whether there is none yet. */
  loading: boolean;
  /** Asks once more. It is there when no forecast could be read. */
  retry?: () => Promise<void>;
}

interface Received {
  fieldId: number;
  startDateTime?: string;
  forecast?: WeatherForecast;
  retry?: () => Promise<void>;
}

/**
 * Reports the forecast now and every ten minutes, or when the connection is back, until the returned function
 * is called. One that is there stays when a later one can't be read.
 */
const followForecast = (
  fieldId: number,
  startDateTime: string | undefined,
  onAnswer: (received: Received) => void,
) => {
  let isFollowed = true;
  let hasForecast = false;
  let timer: ReturnType<typeof setTimeout>;
  const ask = async () => {
    clearTimeout(timer);
    const forecast = await shareForecast(fieldId, startDateTime);
    if (!isFollowed) return;
    hasForecast ||= Boolean(forecast);
    if (forecast) onAnswer({ fieldId, startDateTime, forecast });
    else window.addEventListener("online", ask, { once: true });
    if (!hasForecast) onAnswer(unread);
    timer = setTimeout(ask, FORECAST_LIFETIME);
  };
  const retry = () => {
    forgetForecast(fieldId, startDateTime);
    return ask();
  };
  // One object for all failures: another would draw the field anew.
  const unread = { fieldId, startDateTime, retry };
  ask();
  return () => {
    isFollowed = false;
    window.removeEventListener("online", ask);
    clearTimeout(timer);
  };
};

/** A field's weather from now on, or from the given moment; nothing is asked while `skip` is set. */
export const useFieldForecast = (
  fieldId: number,
  skip?: boolean,
  startDateTime?: string,
): FieldForecast => {
  const enabled = Boolean(useReleaseFeature("forecast-api-access"));
  const [received, setReceived] = useState<Received>();
  const isAsking = enabled && !skip;

  useEffect(() => {
    if (isAsking) return followForecast(fieldId, startDateTime, setReceived);
  }, [isAsking, fieldId, startDateTime]);

  const isMeant = received?.fieldId === fieldId && received.startDateTime === startDateTime;
  if (!enabled || !isMeant) return { enabled, loading: enabled };
  const { forecast, retry } = received;
  return forecast ? { enabled, forecast, loading: false } : { enabled, loading: true, retry };
};
