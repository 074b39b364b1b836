/*
 * Gives the cache a fragment registry that is filled late. Each document goes through `transform`,
 * which looks for a fragment spread and only then registers the shared fragments; a `lookup` by
 * name fills the registry too. Both work on one underlying registry, which is filled at most once.
 */
import type { DocumentNode } from "@apollo/client";
import {
  createFragmentRegistry as createRegistry,
  type FragmentRegistryAPI,
} from "@apollo/client/cache";
import { BREAK, visit } from "graphql";
import { once } from "lodash-es";
import { ActivityInputDetail } from "../activities/fragments/ActivityInputDetail";
import { COMMODITY } from "../commodities/fragments/Commodity";
import { ImplementDetail } from "../equipment/fragments/ImplementDetail";
import { MaintenanceRecord } from "../equipment/fragments/MaintenanceRecord";
import { TractorDetail } from "../equipment/fragments/TractorDetail";
import { CROP_YIELD } from "../fieldCrops/fragments/CropYield";
import { FieldCropFragment } from "../fieldCrops/fragments/FieldCrop";
import { BASIC_FIELD } from "../fields/fragments/BasicField";
import { FieldDetailFragment } from "../fields/fragments/FieldDetail";
import { FieldStatsFragment } from "../fields/fragments/FieldStatsFragment";
import { ProductionHistory } from "../fields/fragments/ProductionHistory";
import { BasicNote } from "../notes/fragments/BasicNote";
import { DetailedProduct } from "../products/fragments/DetailedProduct";
import { DetailedProductPurchaseSummary } from "../products/fragments/DetailedProductPurchaseSummary";
import { InputPurchase } from "../products/fragments/InputPurchase";
import { ProductActivity } from "../products/fragments/ProductActivity";
import { ProductFigures } from "../products/fragments/ProductFigures";

/**
 * Counts spreads, not definitions: a document that defines a fragment but spreads none gives
 * false.
 */
const spreadsFragments = (document: DocumentNode) => {
  let isFound = false;
  visit(document, {
    FragmentSpread: () => {
      isFound = true;
      // Ends the whole walk, as one spread is enough to know.
      return BREAK;
    },
  });
  return isFound;
};

/**
 * The fragments that a document may spread by name alone. A domain adds its line here, importing the
 * fragment's own file: its index would close a circle. They are read for the first document that
 * spreads any, so the sign-in does without.
 */
export const createFragmentRegistry = (): FragmentRegistryAPI => {
  const registry = createRegistry();
  // `once` keeps the first call's result, so later calls get the registry back without registering
  // anything again.
  const fill = once(() =>
    registry.register(
      ActivityInputDetail,
      BASIC_FIELD,
      BasicNote,
      COMMODITY,
      CROP_YIELD,
      DetailedProduct,
      DetailedProductPurchaseSummary,
      FieldCropFragment,
      FieldDetailFragment,
      FieldStatsFragment,
      ImplementDetail,
      InputPurchase,
      MaintenanceRecord,
      ProductActivity,
      ProductFigures,
      ProductionHistory,
      TractorDetail,
    ),
  );
  return {
    register: (...fragments) => registry.register(...fragments),
    resetCaches: () => registry.resetCaches(),
    lookup: (name) => fill().lookup(name),
    // Until the fill, a document without spreads goes through the registry as it stands, which
    // needs none of the shared fragments for it.
    transform: (document) => (spreadsFragments(document) ? fill() : registry).transform(document),
  };
};
