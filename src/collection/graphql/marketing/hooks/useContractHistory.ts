import { useQuery } from "@apollo/client/react";
import dayjs from "dayjs";
import { marketingClient } from "@/collection/graphql/clients";
import { CONTRACT_HISTORY_BY_COMMODITY } from "../queries/getContractHistory";

const FIVE_MINUTES = 300_000;

interface HistoryScope {
  commodityId: number;
  /** YYYY-MM-DD; a year ago without one. */
  startDate?: string;
  /** Today without one. */
  endDate?: string;
}

/** A commodity's prices, kept current. */
export const useContractHistory = ({ commodityId, endDate, startDate }: HistoryScope) => {
  const today = dayjs();
  const { data, error, loading } = useQuery(CONTRACT_HISTORY_BY_COMMODITY, {
    client: marketingClient,
    fetchPolicy: "cache-and-network",
    pollInterval: FIVE_MINUTES,
    variables: {
      commodity: commodityId,
      endDate: endDate ?? today.format("YYYY-MM-DD"),
      startDate: startDate ?? today.subtract(1, "year").format("YYYY-MM-DD"),
    },
  });
  return { contract: data?.contract, error, loading };
};
