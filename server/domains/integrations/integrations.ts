import type { Domain, Resolver } from "../../domain.ts";
import { notify } from "../notify.ts";
import {
  integrations as all,
  connectionRoutes,
  demandConnected,
  findConnection,
  findIntegration,
} from "./connections.ts";
import { getMachineDataImportConfig, setMachineDataImportConfig } from "./importConfig.ts";
import { createFieldFromMachineData } from "./importFields.ts";
import { matchResolvers, setMachineDataProductMatch } from "./productMatches.ts";

const getIntegrations: Resolver = (_, __, { records }) =>
  all.map((integration) => {
    const connection = findConnection(integration.id, records);
    return { ...integration, enabled: connection !== undefined, status: connection?.status };
  });

/** No machine works for this server, so there is never anything new. */
const importMachineDataOperationsWithinDateRange: Resolver = (_, { provider }, visit) => {
  const { name } = demandConnected(provider, visit.records);
  notify(visit, `Your import from ${name} is complete`, "There was no new work in these days.");
  return { ok: true };
};

const revokeIntegration: Resolver = (_, { id }, { records }) => {
  const connection = findConnection(findIntegration(id).id, records);
  if (connection) records.remove("Connection", connection.id);
  return { ok: true };
};

/** The farm's connections to other systems, and what comes in through them. */
export const integrations: Domain = {
  rights: { read: "integrations", write: "integrations" },
  resolvers: {
    Query: { getIntegrations, getMachineDataImportConfig },
    Mutation: {
      createFieldFromMachineData,
      importMachineDataOperationsWithinDateRange,
      revokeIntegration,
      setMachineDataImportConfig,
      setMachineDataProductMatch,
    },
    MachineDataProductMatch: matchResolvers,
  },
  rest: connectionRoutes,
};
