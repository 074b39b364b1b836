import { primeStorage } from "@/collection/primeStorage";
import { loadModal } from "@/components/ro-ru/modal";

/** The window that logs a load, or changes a stored one: see its properties for what it starts with. */
export const InventoryTransaction = loadModal(async () => {
  const [{ InventoryTransaction }] = await Promise.all([
    import("./InventoryTransaction"),
    primeStorage(),
  ]);
  return InventoryTransaction;
});

export { LoadRow } from "./LoadRow";
