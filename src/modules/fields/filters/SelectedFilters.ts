/** What narrows and orders the field list. Keys of the address that mean nothing here ride along. */
export interface SelectedFilters {
  /** Ids of commodities of which a field must grow one in the selected year. */
  commodities: number[];
  /** Ids of field groups. */
  groups: number[];
  irrigation: string[];
  /** Machine-data providers that a field came from. */
  providers: string[];
  /** A part of the field's name. */
  search: string;
  sortCriteria: string;
  viewType: string;
}
