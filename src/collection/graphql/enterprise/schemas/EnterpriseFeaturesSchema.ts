import { string } from "yup";

const enterpriseFeatures = [
  "aar",
  "activities",
  "activity_types",
  "autohedge",
  "contracts",
  "crop_health_enterprise",
  "zenthra_plus",
  "equipment",
  "fields",
  "file_storage",
  "grain_marketing",
  "ruzuri_varire",
  "integrations",
  "land_costs",
  "legacy_storage_and_loads",
  "local_prices",
  "machine_data",
  "market_prices",
  "products",
  "profit_and_loss",
  "rain_notification",
  "reports",
  "ostrand",
  "scouting",
  "soil_maps",
  "storage",
  "weather_history",
  "work_orders",
] as const;

export type EnterpriseFeature = (typeof enterpriseFeatures)[number];

/** The features that a query may depend on. A farm may have others too. */
export const EnterpriseFeaturesSchema = string().oneOf(enterpriseFeatures);
