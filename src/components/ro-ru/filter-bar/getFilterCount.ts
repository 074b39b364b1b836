/** How many filters of a record are set. An empty list is not. */
export const getFilterCount = (filters: object = {}): number =>
  Object.values(filters).filter((value) => (Array.isArray(value) ? value.length : value)).length;
