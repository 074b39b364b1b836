/*
 * Turns an inventory transaction into the flat record that lists show. describeDelivery looks up
 * both ends of the load, and three helpers each turn them into a part of the record: source,
 * destination and direction. An end that is missing still yields a record, with an empty group
 * name and no name or path.
 */
import { formatDose } from "@/lib/format";
import type {
  GetCropByNode,
  InventoryTransactionModel,
  NodeDetails,
} from "@/model/inventory_transaction";

/** A load as lists show it. */
export interface Delivery {
  id: number;
  date: string;
  commodity_id: number;
  amount_unit: string;
  amount_formatted: string;
  date_formatted: string;
  source_name?: string;
  source_path?: string;
  source_group_name: string;
  destination_name?: string;
  dest_path?: string;
  destination_group_name: string;
  /** From a field into a bin. */
  incoming: boolean;
  /** To a buyer. */
  outgoing: boolean;
  /** Between bins, or with an end that nobody named. */
  transfer: boolean;
}

const describeSource = (source?: NodeDetails) => {
  if (source?.type === "crop") {
    // Grain from a crop is shown under the name of its field, not of the crop.
    const { id, name, group } = source.node.field;
    return {
      source_name: name,
      source_path: `fields/${id}`,
      source_group_name: group?.name ?? "",
    };
  }
  return {
    source_name: source?.node.attributes.name,
    source_path: source?.path,
    source_group_name: (source?.type === "bin" && source.node.get("group")) || "",
  };
};

/** Grain never goes to a field. */
const describeDestination = (destination?: NodeDetails) => {
  // A crop as destination is treated like none at all: name and path are left out.
  if (!destination || destination.type === "crop") return { destination_group_name: "" };
  const { type, node, path } = destination;
  return {
    destination_name: node.attributes.name,
    dest_path: path,
    destination_group_name: (type === "buyer" ? node.get("city") : node.get("group")) || "",
  };
};

/**
 * With both ends known, a transfer needs two bins. With one missing, it is whatever doesn't go to
 * a buyer: nothing to a bin is a transfer, nothing to a buyer is outgoing alone. From a crop to a
 * crop, all three are false.
 */
const describeDirection = (source?: NodeDetails, destination?: NodeDetails) => ({
  incoming: source?.type === "crop" && destination?.type === "bin",
  outgoing: destination?.type === "buyer",
  transfer:
    source && destination
      ? source.type === "bin" && destination.type === "bin"
      : destination?.type !== "buyer",
});

export const describeDelivery = (
  load: InventoryTransactionModel,
  getCropByInventoryNode: GetCropByNode,
): Delivery => {
  // Only the source gets the crop lookup, as describeDestination drops crops anyway.
  const source = load.getNodeDetails(load.get("source_id"), getCropByInventoryNode);
  const destination = load.getNodeDetails(load.get("destination_id"));
  return {
    id: Number(load.id),
    date: load.get("date") ?? "",
    commodity_id: Number(load.get("commodity_id")),
    amount_unit: load.get("amount_unit") ?? "",
    amount_formatted: formatDose(Number(load.get("amount"))),
    date_formatted: load.formatDate(),
    ...describeSource(source),
    ...describeDestination(destination),
    ...describeDirection(source, destination),
  };
};
