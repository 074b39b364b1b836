import type { RecentRainfall } from "@/collection/graphql/weather";

/** Whether rain is worth a second look: it fell within the last day, and not just a few drops. */
export const isSignificantRain = ({ state, amount }: Pick<RecentRainfall, "state" | "amount">) =>
  state === "recent" && amount >= 0.1;
