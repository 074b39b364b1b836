import type { PriceSnapshotFragment } from "@/collection/graphql/generated";

/** The prices of one trading day. */
export type PriceRecord = Pick<
  PriceSnapshotFragment,
  "close" | "high" | "low" | "netChange" | "open" | "priceTimestamp"
>;
