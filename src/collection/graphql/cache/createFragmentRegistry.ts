import { createFragmentRegistry as createRegistry } from "@apollo/client/cache";
import { COMMODITY } from "../commodities/fragments/Commodity";

/**
 * The fragments that a document may spread by name alone. A domain adds its line here, importing the
 * fragment's own file: its index would close a circle.
 */
export const createFragmentRegistry = () => createRegistry(COMMODITY);
