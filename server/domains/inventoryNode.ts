/**
 * The older storage records know every bin, buyer and crop by a node of its own, beside its id. No
 * two records share an id, so no two share a node.
 */
export const inventoryNodeOf = (id: number) => id + 1_000_000;
