import { useReading } from "../../useReading";
import { GET_FUTURES_CONTRACT } from "../queries/getFuturesContract";

interface FuturesScope {
  /** The id of a commodity, whose nearest month is asked for when there is no symbol. */
  commodity?: number;
  /** Names a futures month, as "ZCZ25". */
  symbol?: string;
}

/** The quote of a futures month, or of a commodity's nearest one. */
export const useFuturesContract = ({ commodity, symbol }: FuturesScope) =>
  useReading(GET_FUTURES_CONTRACT, { variables: symbol ? { symbol } : { commodity } });
