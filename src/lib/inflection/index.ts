import { startCase, upperFirst } from "lodash-es";
import { singular } from "pluralize";

/** What one record of a collection is called: "inventory_transactions" gives "Inventory transaction". */
export const nameOfOne = (collection: string): string =>
  upperFirst(singular(collection).replace(/_id$/, "").replaceAll("_", " ").trim().toLowerCase());

/** The same for a heading: "Inventory Transaction". */
export const titleOfOne = (collection: string): string => startCase(nameOfOne(collection));
