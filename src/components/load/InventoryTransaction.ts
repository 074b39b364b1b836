import { primeStorage } from "@/collection/primeStorage";
import { loadModal } from "@/components/ro-ru/modal";

/** The window that logs a load, or changes a stored one. It brings the bins and buyers to choose from. */
export const InventoryTransaction = loadModal(async () => {
  const [{ LoadWindow }] = await Promise.all([import("./LoadWindow"), primeStorage()]);
  return LoadWindow;
});
