/** A unit as older records name it. */
export interface LegacyUnit {
  /** What the records store. */
  id: string;
  name: string;
  symbol: string;
  type: string;
  /** Base units in one of this unit; rates such as "total" have none. */
  conversion_rate?: number | null;
  name_plural: string;
  symbol_plural: string;
  /** An even older name, found as well. */
  legacy?: string | null;
  /** "seed" for units that count seeds. */
  for?: string | null;
}
