import { sortBy } from "lodash-es";

interface Sortable {
  isUsed: boolean;
  name: string;
}

/** The farm's own first, each part by name. */
export const sortCommodities = <Commodity extends Sortable>(
  commodities?: readonly Commodity[],
): Commodity[] => sortBy(commodities, [({ isUsed }) => !isUsed, ({ name }) => name.toLowerCase()]);
