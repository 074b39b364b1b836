/*
 * Empties the browser's own storage first, then the app's storage, the file cache and the data
 * clients' caches together.
 */
import { uniqBy } from "lodash-es";
import {
  advisorClient,
  forecastClient,
  marketingClient,
  notificationsClient,
  restClient,
} from "@/collection/graphql/clients";
import { setUser } from "@/lib/errors/report";
import { storage } from "@/lib/storage";
import { clearFileCache } from "@/mobile";

/** Forgets whatever the page knows of the user. Never fails. */
export const clearData = async (): Promise<void> => {
  localStorage.clear();
  sessionStorage.clear();
  setUser(null);
  const clients = [advisorClient, forecastClient, marketingClient, notificationsClient, restClient];
  // Clients that share a cache have it cleared once. A rejection here doesn't keep the others from
  // finishing.
  await Promise.allSettled([
    storage.clear(),
    clearFileCache(),
    ...uniqBy(clients, "cache").map((client) => client.clearStore()),
  ]);
};
