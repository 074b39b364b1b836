import type { UserNotification } from "@/collection/graphql/notifications";
import type { IconName } from "@/components/ro-ru/icon";

/** "rollup" stands for many alerts at once; the server doesn't know it. */
export const ROLLUP = "rollup";

interface AlertKind {
  label: string;
  icon: IconName;
}

const alertKinds = new Map<string, AlertKind>([
  ["imagery", { label: "Imagery", icon: "imagery" }],
  ["market-prices", { label: "Marketing", icon: "marketing" }],
  ["news", { label: "Graindel Zuvu", icon: "news" }],
  ["rainfall", { label: "Rainfall", icon: "rainfall" }],
  ["work-orders", { label: "Work Orders", icon: "activities" }],
]);

export const getAlertKind = ({ type }: UserNotification): AlertKind | undefined =>
  alertKinds.get(type);

/** The ids of the crops that a price alert is about. */
export const getMarketedCrops = ({ data }: UserNotification): unknown[] =>
  Array.isArray(data?.marketedCrops) ? data.marketedCrops : [];
