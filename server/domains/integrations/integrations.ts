/*
 * Joins the integration code into one domain: resolvers for queries and mutations, the two kinds
 * of import that can be started by name, the rights they need and the routes of the consent page.
 * Listing and revoking connections is done here; the rest is handed on.
 */
import type { Domain, Resolver } from "../../domain.ts";
import { matchResolvers, setMachineDataProductMatch } from "../machineData/productMatches.ts";
import { integrations as all, findConnection, findIntegration } from "./connections.ts";
import { connectRoutes } from "./connectPage.ts";
import { importAutomatically } from "./importAutomatically.ts";
import { getMachineDataImportConfig, setMachineDataImportConfig } from "./importConfig.ts";
import { createFieldFromMachineData } from "./importFields.ts";
import { importMachineDataOperationsWithinDateRange, importWork } from "./importWork.ts";

const getIntegrations: Resolver = (_, __, { records }) =>
  all.map((integration) => {
    const connection = findConnection(integration.id, records);
    // Enabled means only that a connection exists. One that lacks a permission is enabled too, and
    // its status tells the difference.
    return { ...integration, enabled: connection !== undefined, status: connection?.status };
  });

const revokeIntegration: Resolver = (_, { id }, { records }) => {
  const connection = findConnection(findIntegration(id).id, records);
  // Without a connection there is nothing to remove and the answer is still ok, so revoking twice
  // does no harm.
  if (connection) records.remove("Connection", connection.id);
  return { ok: true };
};

/** The farm's connections to other systems, and what comes in through them. */
export const integrations: Domain = {
  imports: { automatic: importAutomatically, work: importWork },
  rights: { read: "integrations", write: "integrations", delete: "integrations" },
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
  rest: connectRoutes,
};
