/** What every farm may use. The farm server reads it here too. */
export const usualFeatures = [
  "aar",
  "activities",
  "activity_types",
  "autohedge",
  "contracts",
  "crop_health_enterprise",
  "equipment",
  "fields",
  "file_storage",
  "grain_marketing",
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
  "scouting",
  "soil_maps",
  "storage",
  "weather_history",
  "work_orders",
] as const;

/** Partner programmes, which are switched on for single farms. */
export const partnerFeatures = ["ostrand", "ruzuri_varire", "zenthra_plus"] as const;
