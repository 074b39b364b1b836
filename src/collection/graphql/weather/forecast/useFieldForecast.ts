import { useEffect, useState } from "react";
import { useReleaseFeature } from "@/hooks";
import { FORECAST_LIFETIME, shareForecast, type WeatherForecast } from "./getForecast";

interface FieldForecast {
  /** Whether there are forecasts at all. */
  enabled: boolean;
  forecast?: WeatherForecast;
  loading: boolean;
}

interface Received {
  fieldId: number;
  startDateTime?: string;
  forecast: WeatherForecast;
}

/** Reports the forecast now and every ten minutes, or when the connection is back, until the returned function is called. */
const followForecast = (
  fieldId: number,
  startDateTime: string | undefined,
  onForecast: (received: Received) => void,
) => {
  let isFollowed = true;
  let timer: ReturnType<typeof setTimeout>;
  const ask = async () => {
    clearTimeout(timer);
    const forecast = await shareForecast(fieldId, startDateTime);
    if (!isFollowed) return;
    if (forecast) onForecast({ fieldId, startDateTime, forecast });
    else window.addEventListener("online", ask, { once: true });
    timer = setTimeout(ask, FORECAST_LIFETIME);
  };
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
  return { enabled, forecast: received.forecast, loading: false };
};
