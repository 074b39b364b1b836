import { sortBy } from "lodash-es";
import { BinsCollection } from "@/collection/bins";
import { BuyersCollection } from "@/collection/buyers";
import type { NodeCrop } from "@/collection/graphql/fieldCrops";

/** Where a load can come from or go to. */
export interface NodeOption {
  name: string;
  description?: string;
  /** The node. */
  value: number;
}

/** Stand in the order in which they are offered. */
export const categories = ["storage", "crops", "buyers"] as const;
export type Category = (typeof categories)[number];
export type CategorizedOptions = { [category in Category]?: readonly NodeOption[] };

export const listBins = (): NodeOption[] =>
  BinsCollection.models.map(({ attributes: { inventory_node_id: value = 0, name = "" } }) => ({
    name,
    value,
  }));

export const listBuyers = (): NodeOption[] =>
  BuyersCollection.models.map(({ attributes }) => ({
    name: attributes.name ?? "",
    description: [attributes.city, attributes.state].filter(Boolean).join(", "),
    value: attributes.inventory_node_id ?? 0,
  }));

/** The newest harvest first. What is only planned to grow comes last. */
export const listCrops = (crops: readonly NodeCrop[]): NodeOption[] => {
  const thisYear = new Date().getFullYear();
  const sorted = sortBy(crops, [
    ({ cropYear }) => cropYear > thisYear,
    ({ cropYear }) => -cropYear,
  ]);
  return sorted.map(({ commodity, cropYear, field, inventoryNodeId }) => ({
    name: `${field.name} (${cropYear} ${commodity.name})`,
    value: inventoryNodeId,
  }));
};
