/*
 * Lets somebody connect the farm to an integration through a small form. One route draws the form,
 * and another takes its answer, stores the connection, starts an import and sends the browser back
 * to the settings. Both demand the right to write integrations before they do anything else. The
 * names of the checkboxes come from the same table that the answer is checked against, so a new
 * permission needs to be added only there.
 */
import escapeText from "lodash-es/escape.js";
import type { RestResolver } from "../../domain.ts";
import { demandRight } from "../../session/rights.ts";
import type { Visit } from "../../visit.ts";
import {
  type Connection,
  findConnection,
  findIntegration,
  type Integration,
} from "./connections.ts";

/** What the farm may give out, each by its name in the form. */
const permissions: Record<Integration["type"], Record<string, string>> = {
  CONTRACTS: { contracts: "Contracts with grain buyers" },
  MACHINE_DATA: { fields: "Field boundaries", work: "Recorded work" },
};

/** Names the farm: another tab may have signed somebody else in. */
const drawPage = ({ name, type }: Integration, farm: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Connect ${name}</title>
<style>
  body { color: #23262d; font: 1rem/1.5 system-ui, sans-serif; margin: 4rem auto; max-width: 24rem; padding: 0 1rem }
  fieldset { border: 1px solid #c7cad1; border-radius: 4px; margin: 0 0 1.5rem; padding: .5rem 1rem }
  label { display: block; padding: .5rem 0 }
  button { background: #fff; border: 1px solid #2b6e3f; border-radius: 4px; color: #2b6e3f; font: inherit; margin-right: .5rem; padding: .75rem 1.5rem }
  button:first-of-type { background: #2b6e3f; color: #fff }
</style>
<h1>${name}</h1>
<p>Graindel Zuvu would like to read the data of ${escapeText(farm)}.</p>
<form method="post">
  <fieldset>
    <legend>It may read</legend>
    ${Object.entries(permissions[type])
      .map(
        ([key, label]) => `<label><input type="checkbox" name="${key}" checked> ${label}</label>`,
      )
      .join("\n    ")}
  </fieldset>
  <button name="answer" value="allow">Allow access</button>
  <button name="answer" value="refuse">Refuse</button>
</form>
</html>`;

/**
 * Stands in for the provider's own pages, on which somebody would sign in and agree. A link alone
 * connects nothing: it may stand on any site.
 */
const askForAccess: RestResolver = ({ person, records }, { params }) => {
  demandRight(person, "integrations", "write");
  // The name may be null or empty, in which case the page says "your farm".
  const farm = records.demand<{ name: string | null }>("Enterprise", records.farm);
  // DENY keeps other sites from showing this form within a frame of their own, where a click could
  // be lured onto its button.
  const headers = { "Content-Type": "text/html; charset=utf-8", "X-Frame-Options": "DENY" };
  return new Response(drawPage(findIntegration(params.id), farm.name || "your farm"), { headers });
};

/**
 * Stores the outcome of an agreed form and returns the status that the connection now has.
 */
const connect = (integration: Integration, answer: Record<string, unknown>, visit: Visit) => {
  // A browser leaves unticked boxes out of the form. With "fields" ticked and "work" not, the
  // connection is still stored, but as MISSING_PERMISSION.
  const isWhole = Object.keys(permissions[integration.type]).every((key) => answer[key]);
  const connection: Connection = {
    integration: integration.id,
    status: isWhole ? "OK" : "MISSING_PERMISSION",
  };
  // Connecting again updates the connection that is there, so an integration doesn't gather
  // several of them.
  const before = findConnection(integration.id, visit.records);
  if (before) visit.records.update("Connection", before.id, connection);
  else visit.records.create("Connection", connection);
  // Comes after the connection is stored, since the import looks it up and does nothing unless its
  // status is OK.
  visit.startImport("automatic", integration.id, { integration: integration.id });
  return connection.status;
};

/** Who refuses keeps what there was: a connection that the provider no longer accepts, or none. */
const takeAnswer: RestResolver = (visit, { body, params }) => {
  demandRight(visit.person, "integrations", "write");
  const integration = findIntegration(params.id);
  const answer = Object(body);
  const isAllowed = answer.answer !== "refuse";
  // A refusal changes no record. It reports the status from before, or UNAUTHENTICATED where there
  // was no connection.
  const status = isAllowed
    ? connect(integration, answer, visit)
    : (findConnection(integration.id, visit.records)?.status ?? "UNAUTHENTICATED");
  const outcome = new URLSearchParams({
    integration_id: integration.id,
    integration_status: status,
  });
  // Only a fresh and whole consent leads to the integration's own settings. A refusal goes to the
  // list with the outcome in the query, even if the older connection is still OK:
  // "?integration_id=climate&integration_status=OK".
  const path = isAllowed && status === "OK" ? `/${integration.id}` : `?${outcome}`;
  // Status 303 makes the browser fetch the settings with GET, so that reloading them doesn't send
  // the form again.
  return new Response(null, {
    status: 303,
    headers: { Location: `/#settings/connections${path}` },
  });
};

/**
 * Builds on the origin of the request, so the address fits the host that the caller used.
 */
const tellAddress: RestResolver = (_, { request }) => ({
  url: `${new URL(request.url).origin}/v2.0/integrations/graindel/connect`,
});

export const connectRoutes = {
  "GET /integrations/:id/connect": askForAccess,
  "POST /integrations/:id/connect": takeAnswer,
  "GET /integrations/graindel/url": tellAddress,
};
