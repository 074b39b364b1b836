import type { Collection } from "@/model/base";
import { BinsCollection } from "./bins";
import { BuyersCollection } from "./buyers";
import { InventoryTransactionsCollection } from "./inventory_transactions";

/** What every screen of storage and loads is made of. */
export const storageCollections: readonly Collection[] = [
  BinsCollection,
  BuyersCollection,
  InventoryTransactionsCollection,
];

/** Reads bins, buyers and loads the first time. What can't be read stays empty. */
export const primeStorage = async (): Promise<void> => {
  await Promise.allSettled(storageCollections.map((collection) => collection.prime()));
};

/** Tries once more what could not be read. */
export const readMissingStorage = async (): Promise<void> => {
  const unread = storageCollections.filter(({ isUnread }) => isUnread);
  await Promise.allSettled(unread.map((collection) => collection.fetch()));
};
