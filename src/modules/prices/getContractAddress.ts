/** The page of a futures contract. */
export const getContractAddress = (symbol: string) =>
  `prices/futures/contract/${encodeURIComponent(symbol)}`;
