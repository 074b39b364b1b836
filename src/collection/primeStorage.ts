import { BinsCollection } from "./bins";
import { BuyersCollection } from "./buyers";
import { InventoryTransactionsCollection } from "./inventory_transactions";

const collections = [BinsCollection, BuyersCollection, InventoryTransactionsCollection];

/** Reads bins, buyers and loads the first time; what can't be read stays empty. */
export const primeStorage = async (): Promise<void> => {
  await Promise.allSettled(collections.map((collection) => collection.prime()));
};
