import dayjs from "dayjs";
import { useReading } from "../../useReading";
import { CONTRACT_HISTORY_BY_COMMODITY } from "../queries/getContractHistory";

const FIVE_MINUTES = 300_000;

interface HistoryScope {
  commodityId: number;
  /** A day as "2025-03-09". Without one the prices since a year ago are asked for. */
  startDate?: string;
  /** Without an end, the prices up to today are asked for. */
  endDate?: string;
}

/** A commodity's prices, kept current. */
export const useContractHistory = ({ commodityId, endDate, startDate }: HistoryScope) => {
  const today = dayjs();
  return useReading(CONTRACT_HISTORY_BY_COMMODITY, {
    pollInterval: FIVE_MINUTES,
    variables: {
      commodity: commodityId,
      endDate: endDate ?? today.format("YYYY-MM-DD"),
      startDate: startDate ?? today.subtract(1, "year").format("YYYY-MM-DD"),
    },
  });
};
