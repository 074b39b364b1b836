/*
 * Ties the first segment of an address to the code that draws its screens. openPage looks the
 * segment up, loads the module and calls its init with the segment as prefix, while the choice of
 * a landing page only asks whether the key exists. Keys must match exactly, so "Fields" finds
 * nothing.
 */
import type { SubRoute } from "@/lib/sub-route";

/** Gives the router of the screens below the prefix. */
export interface Module {
  /**
   * openPage keeps the router it gets for each prefix and asks it whether an address leads to a
   * screen.
   */
  init: (prefix: string) => SubRoute;
}

/** The module behind each first segment of an address, loaded when it is first opened. */
export const ROUTES: Record<string, () => Promise<Module>> = {
  activity: () => import("@/modules/activity"),
  alerts: () => import("@/modules/alerts"),
  carbon_enrollment: () => import("@/modules/carbon_enrollment"),
  contracts: () => import("@/modules/contracts"),
  demo: () => import("@/modules/demo"),
  equipment: () => import("@/modules/equipment"),
  // The landing page falls back to this name without looking it up, so the key has to stay.
  fields: () => import("@/modules/fields"),
  imagery: () => import("@/modules/imagery"),
  inventory: () => import("@/modules/inventory"),
  land_costs: () => import("@/modules/land_costs"),
  loads: () => import("@/modules/loads"),
  map: () => import("@/modules/map"),
  marketing: () => import("@/modules/marketing"),
  notes: () => import("@/modules/notes"),
  // Both ledger addresses load one module, but init runs for each prefix and gives each a router
  // of its own.
  other_expenses: () => import("@/modules/ledger"),
  other_revenue: () => import("@/modules/ledger"),
  prices: () => import("@/modules/prices"),
  products: () => import("@/modules/products"),
  profit_and_loss: () => import("@/modules/profit_and_loss"),
  program_enrollment: () => import("@/modules/program_enrollment"),
  reports: () => import("@/modules/reports"),
  resources: () => import("@/modules/resources"),
  scouting: () => import("@/modules/scouting"),
  settings: () => import("@/modules/settings"),
  zenthra_plus: () => import("@/modules/zenthra_plus"),
};
