/*
 * Gathers the domains into one table and derives from it the lookups that the server works with:
 * rights by domain name, rules by record type, routes by method and path, and imports by name. The
 * derived tables are built once, when the module loads, so a domain takes part as soon as it
 * stands in the first table. Where two domains claim the same key, the later one in that table
 * wins without a warning.
 */
import type { Domain, Import, OpenRestResolver, RestResolver } from "../domain.ts";
import type { RecordRules } from "../visit.ts";
import { accountData } from "./accountData/accountData.ts";
import { activities } from "./activities/activities.ts";
import { activityTypes } from "./activityTypes.ts";
import { advisor } from "./advisor/advisor.ts";
import { agreements } from "./agreements/agreements.ts";
import { boundaries } from "./boundaries/boundaries.ts";
import { commodities } from "./commodities.ts";
import { config } from "./config.ts";
import { contracts } from "./contracts/contracts.ts";
import { enrollment } from "./enrollment.ts";
import { enterprise } from "./enterprise.ts";
import { equipment } from "./equipment.ts";
import { fieldLayers } from "./fieldLayers.ts";
import { fields } from "./fields/fields.ts";
import { files } from "./files.ts";
import { forecast } from "./forecast.ts";
import { integrations } from "./integrations/integrations.ts";
import { land } from "./land.ts";
import { ledger } from "./ledger.ts";
import { machineData } from "./machineData/machineData.ts";
import { marketing } from "./marketing/marketing.ts";
import { notes } from "./notes.ts";
import { notifications } from "./notifications.ts";
import { people } from "./people.ts";
import { places } from "./places.ts";
import { prices } from "./prices/prices.ts";
import { products } from "./products/products.ts";
import { profitAndLoss } from "./profitAndLoss/profitAndLoss.ts";
import { rainfall } from "./rainfall.ts";
import { recipes } from "./recipes.ts";
import { reports } from "./reports/reports.ts";
import { scaleTickets } from "./scaleTickets.ts";
import { storage } from "./storage.ts";
import { units } from "./units.ts";
import { users } from "./users.ts";
import { weather } from "./weather.ts";

/** By the name of their file, here and in schema/. */
const byName: Record<string, Domain> = {
  accountData,
  activities,
  activityTypes,
  advisor,
  agreements,
  boundaries,
  commodities,
  config,
  contracts,
  enrollment,
  enterprise,
  equipment,
  fieldLayers,
  fields,
  files,
  forecast,
  integrations,
  land,
  ledger,
  machineData,
  marketing,
  notes,
  notifications,
  people,
  places,
  prices,
  products,
  profitAndLoss,
  rainfall,
  recipes,
  reports,
  scaleTickets,
  storage,
  units,
  users,
  weather,
};

export const domains = Object.values(byName);

/** A schema file without these would leave its records unguarded. */
export const rightsOf = (name: string) => {
  // A domain may leave out its rights, as the one for files does, so an unknown name and a domain
  // without rights end in the same error.
  const rights = byName[name]?.rights;
  if (!rights)
    throw new Error(`server/domains lacks the domain of "${name}.graphql", or its rights`);
  return rights;
};

/**
 * Object.assign passes over undefined, so domains without records need no special case.
 */
const rules: Record<string, RecordRules> = Object.assign(
  {},
  ...domains.map(({ records }) => records),
);
/**
 * A type without rules gets an empty object, so callers can look for a hook without checking the
 * type first.
 */
export const recordRules = (type: string): RecordRules => rules[type] ?? {};

/** The ones with fixed paths first, so that "/people/me" is not taken for an id. */
const merge = <Resolve>(
  tables: (Record<string, Resolve> | undefined)[],
): Record<string, Resolve> => {
  const entries = tables.flatMap((table) => Object.entries(table ?? {}));
  // False counts as 0 and true as 1, so paths without a colon lead. "GET
  // /integrations/graindel/url" thus comes before "GET /integrations/:id/connect". The sort is
  // stable, which keeps the domains' order within both groups, and the object keeps the order of
  // its entries. Whoever matches routes must go through them in that order.
  return Object.fromEntries(
    entries.sort(([a], [b]) => Number(a.includes(":")) - Number(b.includes(":"))),
  );
};

/**
 * Open routes are kept in a table of their own, because their resolvers have another type.
 */
export const routes = merge<RestResolver>(domains.map(({ rest }) => rest));
export const openRoutes = merge<OpenRestResolver>(domains.map(({ openRest }) => openRest));

/**
 * Import names share one space across the domains: "automatic" must belong to a single domain.
 */
export const imports: Record<string, Import> = Object.assign(
  {},
  ...domains.map((domain) => domain.imports),
);
export const brokenImports: NonNullable<Domain["brokenImports"]> = Object.assign(
  {},
  ...domains.map((domain) => domain.brokenImports),
);
