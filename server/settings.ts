const { PORT, FARM_DATA, FARM_SIZE } = process.env;

export const settings = {
  port: Number(PORT || 3000),
  /** The folder in which all farms' records are kept. */
  folder: FARM_DATA || "farm-data",
  /** "large" plants a farm of 1,200 fields in an empty folder. */
  size: FARM_SIZE === "large" ? "large" : "small",
} as const;
