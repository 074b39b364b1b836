import type { UnitType } from "@/collection/graphql/generated";

export interface UnitOfMeasure {
  /** Written after amounts. */
  abbr: string;
  name: string;
  type: UnitType;
  /** Identifies the unit among those of all types. */
  value: string;
}
