import type { MachineDataProvider } from "@/collection/graphql/generated";
import type { RestResolver } from "../../domain.ts";
import type { Records } from "../../records.ts";
import { notFound, Refusal } from "../../refusal.ts";
import { demandRight } from "../../session/rights.ts";

interface Integration {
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

/** Exists as long as the farm is connected. */
export type Connection = { integration: string; status: string | null };

export const findConnection = (integration: string, records: Records) =>
  records.list<Connection>("Connection", { integration }).at(0);

export const findIntegration = (id: unknown) => {
  const found = integrations.find((integration) => integration.id === id);
  if (!found) throw notFound();
  return found;
};

/** The provider's integration, or a refusal while the farm isn't connected to it. */
export const demandConnected = (provider: MachineDataProvider, records: Records) => {
  const found = integrations.find((integration) => integration.provider === provider);
  if (!found || !findConnection(found.id, records)) throw new Refusal(409, "not connected");
  return found;
};

const page = (name: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Connect ${name}</title>
<style>
  body { font: 1rem/1.5 system-ui, sans-serif; margin: 4rem auto; max-width: 24rem; padding: 0 1rem }
  button { background: #2b6e3f; border: 0; border-radius: 4px; color: #fff; font: inherit; padding: .75rem 1.5rem }
</style>
<h1>${name}</h1>
<p>Graindel Zuvu would like to read your farm's data.</p>
<form method="post"><button>Allow access</button></form>
<p><a href="/#settings">Not now</a></p>
</html>`;

/**
 * Stands in for the provider's own pages, on which somebody would sign in and agree. A link alone
 * connects nothing: it may stand on any site.
 */
const askForAccess: RestResolver = ({ person }, { params }) => {
  demandRight(person, "integrations", "write");
  const { name } = findIntegration(params.id);
  const headers = { "Content-Type": "text/html; charset=utf-8", "X-Frame-Options": "DENY" };
  return new Response(page(name), { headers });
};

const connect: RestResolver = ({ person, records }, { params }) => {
  demandRight(person, "integrations", "write");
  const { id } = findIntegration(params.id);
  const connection: Connection = { integration: id, status: "OK" };
  const before = findConnection(id, records);
  if (before) records.update("Connection", before.id, connection);
  else records.create("Connection", connection);
  return new Response(null, {
    status: 303,
    headers: { Location: `/#settings/connections/${id}` },
  });
};

const tellAddress: RestResolver = (_, { request }) => ({
  url: `${new URL(request.url).origin}/v2.0/integrations/graindel/connect`,
});

export const connectionRoutes = {
  "GET /integrations/:id/connect": askForAccess,
  "POST /integrations/:id/connect": connect,
  "GET /integrations/graindel/url": tellAddress,
};
