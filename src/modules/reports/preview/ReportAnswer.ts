/** One table of a report, with the texts that it shows. */
export interface TabularData {
  /**
   * Only "number" has an effect in `TabularReport`; any other type, or none, is drawn as a string.
   */
  columns: { id: string; title: string; type?: string }[];
  /**
   * Each cell is found by its column's `id`; a missing one shows as empty text.
   */
  rows: Record<string, string>[];
  /**
   * Keyed by the column's `id`, like a row.
   */
  total?: Record<string, string>;
  title?: string;
}

export interface FieldSeasonData {
  fields: {
    field: { id: number; name: string; group?: { name: string } | null };
    crops: {
      crop: {
        id: number;
        acreage: string;
        commodity: { name: string };
        yield_per_acre: string;
        total_cost_total: string;
      };
      activities: {
        type: { name: string };
        activities: TabularData;
        inputs?: TabularData;
      }[];
    }[];
  }[];
}

export interface CropPositionData {
  year: number;
  commodity: { name: string; color: string; abbr: string };
  headers: { title: string; value: string }[];
  production_summary: TabularData;
  contracts: TabularData;
}
