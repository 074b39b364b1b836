import dayjs from "dayjs";
import { useEffect, useState } from "react";
import { useReading } from "../../useReading";
import { getCommodityQuotes } from "../queries/getCommodityQuotes";

const MINUTE = 60_000;

interface QuoteOptions {
  /** Leaves the delivery months out. */
  skipContracts?: boolean;
  startDate?: Date;
  /** Without an end, the quotes up to the end of next August are asked for. */
  endDate?: Date;
}

const toDay = (date?: Date) => dayjs(date).format("YYYY-MM-DD");

/** The quotes of all commodities, new every minute; `lastUpdated` is when the latest have arrived. */
export const useCommodityQuotes = ({ endDate, skipContracts, startDate }: QuoteOptions = {}) => {
  const [lastUpdated, setLastUpdated] = useState<string | null>(null);
  const nextAugust = new Date(new Date().getFullYear() + 1, 7, 31);
  const quotes = useReading(getCommodityQuotes, {
    pollInterval: MINUTE,
    variables: {
      endDate: toDay(endDate ?? nextAugust),
      skipContracts: Boolean(skipContracts),
      startDate: toDay(startDate),
    },
  });

  const isFresh = !quotes.isOutdated && quotes.data !== undefined;
  useEffect(() => {
    if (isFresh) setLastUpdated(new Date().toISOString());
  }, [isFresh]);

  return { ...quotes, lastUpdated };
};
