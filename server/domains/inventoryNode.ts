import type { Records } from "../records.ts";

const distance = 1_000_000;

/**
 * The older storage records know every bin, buyer and crop by a node of its own, beside its id. No
 * two records share an id, so no two share a node.
 */
export const inventoryNodeOf = (id: number) => id + distance;

export const findByNode = (node: number, records: Records) =>
  records.get(["Bin", "Crop", "GrainBuyer"], node - distance);
