/** The areas of the farm that a person may or may not use. The farm server reads them here too. */
export const userFeatures = [
  "access_control",
  "activities",
  "activity_types",
  "activity_type_costs",
  "agreements",
  "commentary",
  "commodities",
  "contracts",
  "equipment",
  "zuvu_info",
  "fields",
  "imagery",
  "import_export",
  "inputs",
  "integrations",
  "is_financial",
  "login",
  "market_prices",
  "marketing",
  "planner",
  "profit_and_loss",
  "recommendations",
  "reports",
  "scale_tickets",
  "storage",
  "work_order_admin",
  "work_order_assignee",
] as const;

export const userAccessTypes = ["delete", "read", "write"] as const;

export type UserFeature = (typeof userFeatures)[number];
export type UserAccessType = (typeof userAccessTypes)[number];

export interface UserFeaturePolicy {
  feature: UserFeature;
  actions: UserAccessType[];
}

export interface UserPermissionsPolicy {
  /** The farm's id. */
  eid: number;
  permissions: UserFeaturePolicy[];
}
