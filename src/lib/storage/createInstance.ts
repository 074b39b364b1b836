/*
 * Wraps an IndexedDB store in the KeyValueStore interface and moves a failure to open it from
 * creation to use. createInstance catches what openStore throws, reports it and returns an object
 * whose methods reject.
 */
import { clear, createStore, del, get, set } from "idb-keyval";
import { captureException } from "@/lib/errors/report";
import type { KeyValueStore } from "./KeyValueStore";

interface StoreConfig {
  name: string;
  storeName: string;
}

const openStore = ({ name, storeName }: StoreConfig): KeyValueStore => {
  // Thrown within createInstance's try, so a missing IndexedDB ends in the same refusing store.
  if (!window.indexedDB) throw new Error("This browser keeps no data");
  const store = createStore(name, storeName);
  return {
    // An absent key gives undefined, where the interface promises null.
    getItem: async (key) => (await get(key, store)) ?? null,
    setItem: async (key, value) => {
      await set(key, value, store);
      return value;
    },
    removeItem: (key) => del(key, store),
    clear: () => clear(store),
  };
};

/**
 * Async, so the error comes as a rejected promise and not as a throw from the call itself.
 */
const refuse = (method: keyof KeyValueStore) => async () => {
  throw new Error(`Call to ${method}() failed due to initialization error`);
};

/** Always gives a store: where the browser refuses one, each of its operations fails. */
export const createInstance = (config: StoreConfig): KeyValueStore => {
  try {
    return openStore(config);
  } catch (error) {
    captureException(error, { extra: { logger: "storage", phase: "initialization" } });
    return {
      clear: refuse("clear"),
      getItem: refuse("getItem"),
      removeItem: refuse("removeItem"),
      setItem: refuse("setItem"),
    };
  }
};
