/*
 * Deletes an implement or a tractor on the server and then drops its maintenance records from the
 * cache. The deletion is awaited first, so a rejected one leaves those records alone.
 */
import type { TypedDocumentNode } from "@apollo/client";
import { marketingClient } from "@/collection/graphql/clients";
import { deleteRecords } from "../../deleteRecords";
import { getAllMaintenanceRecords } from "../queries/getAllMaintenanceRecords";

/** The server has deleted the machine's maintenance records with it. */
const forgetMaintenance = (machineType: "Implement" | "Tractor", machineId: number) => {
  const { cache } = marketingClient;
  // readQuery gives null when the list isn't fully cached; the loop then has nothing to walk.
  const known = cache.readQuery({ query: getAllMaintenanceRecords })?.maintenanceRecords ?? [];
  for (const record of known) {
    // Records hold the type in lower case. It must match along with the id, since tractor 7 and
    // implement 7 are different machines.
    const isOfMachine = record.equipmentType === machineType.toLowerCase();
    if (isOfMachine && record.equipmentId === machineId) {
      cache.evict({ id: cache.identify(record) });
    }
  }
  cache.gc();
};

export const deleteMachine = async (
  __typename: "Implement" | "Tractor",
  machineId: number,
  mutation: TypedDocumentNode<unknown, { id: number }>,
): Promise<void> => {
  await deleteRecords({
    __typename,
    ids: [machineId],
    mutation,
    refetchQueries: ["getAllMaintenanceRecords"],
    toVariables: ([id]) => ({ id }),
  });
  forgetMaintenance(__typename, machineId);
};
