import { useReading } from "../../useReading";
import { GET_PROFIT_AND_LOSS } from "../queries/getProfitAndLossForYear";

const FIVE_MINUTES = 300_000;

/** What a crop year has cost and earned, kept current. */
export const useProfitAndLoss = (cropYear: number) =>
  useReading(GET_PROFIT_AND_LOSS, {
    // Another year's figures would be taken for those of the chosen one.
    keepsFormer: false,
    pollInterval: FIVE_MINUTES,
    variables: { cropYear },
  });
