/*
 * Lists the integrations a farm can connect to and finds the farm's connections to them. The list
 * itself is fixed in code; only the connections are records, tied to it by the integration's id.
 */
import type { Position } from "geojson";
import type { MachineDataProvider } from "@/collection/graphql/generated";
import type { Records } from "../../records.ts";
import { notFound, Refusal } from "../../refusal.ts";

export interface Integration {
  id: string;
  name: string;
  provider: MachineDataProvider;
  type: "CONTRACTS" | "MACHINE_DATA";
}

export const integrations: readonly Integration[] = [
  { id: "graindel", name: "Graindel", provider: "GRAINDEL", type: "CONTRACTS" },
  { id: "climate", name: "Climate FieldView", provider: "CLIMATE", type: "MACHINE_DATA" },
  { id: "cnhi", name: "CNH Industrial", provider: "CNHI", type: "MACHINE_DATA" },
  {
    id: "myjohndeere",
    name: "John Deere Operations Center",
    provider: "JOHN_DEERE",
    type: "MACHINE_DATA",
  },
];

type ConnectionStatus = "MISSING_PERMISSION" | "OK" | "UNAUTHENTICATED";

/** Exists as long as the farm is connected. */
export type Connection = {
  /**
   * The id from the list of integrations, not the id of a record.
   */
  integration: string;
  status: ConnectionStatus;
  /** The place around which the provider knows the farm's land. */
  home?: Position;
};

/**
 * Returns undefined when the farm isn't connected. It takes the first match, which relies on there
 * being one connection for an integration.
 */
export const findConnection = (integration: string, records: Records) =>
  records.list<Connection>("Connection", { integration }).at(0);

/**
 * Takes unknown because ids come straight from paths; what isn't in the list is refused as not
 * found.
 */
export const findIntegration = (id: unknown) => {
  const found = integrations.find((integration) => integration.id === id);
  if (!found) throw notFound();
  return found;
};

/** The provider's integration, or a refusal while the provider gives the farm's data to nobody. */
export const demandConnected = (provider: MachineDataProvider, records: Records) => {
  const found = integrations.find((integration) => integration.provider === provider);
  const connection = found && findConnection(found.id, records);
  // A provider that isn't in the list ends here too, just like one without a connection.
  if (!connection) throw new Refusal(400, "not connected");
  if (connection.status !== "OK") throw new Refusal(400, "not authorised");
  return found;
};
