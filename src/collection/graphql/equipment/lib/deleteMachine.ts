import type { TypedDocumentNode } from "@apollo/client";
import { marketingClient } from "@/collection/graphql/clients";
import { getAllMaintenanceRecords } from "../queries/getAllMaintenanceRecords";
import { evictRecord } from "./evictRecord";

interface Machine {
  __typename: "Implement" | "Tractor";
  id: number;
}

/** The server has deleted them with the machine. */
const forgetMaintenance = ({ __typename, id }: Machine) => {
  const { cache } = marketingClient;
  const known = cache.readQuery({ query: getAllMaintenanceRecords })?.maintenanceRecords ?? [];
  for (const record of known) {
    const isOfMachine = record.equipmentType === __typename.toLowerCase();
    if (isOfMachine && record.equipmentId === id) evictRecord(cache, record);
  }
};

export const deleteMachine = async (
  machine: Machine,
  mutation: TypedDocumentNode<unknown, { id: number }>,
): Promise<void> => {
  await marketingClient.mutate({
    mutation,
    refetchQueries: ["getAllMaintenanceRecords"],
    update: (cache) => evictRecord(cache, { ...machine }),
    variables: { id: machine.id },
  });
  forgetMaintenance(machine);
};
