import type { UnitType } from "@/collection/graphql/generated";

export interface UnitOfMeasure {
  /** The short form that is written after amounts, as "gal". */
  abbr: string;
  name: string;
  type: UnitType;
  /** Identifies the unit among those of all types. */
  value: string;
}
