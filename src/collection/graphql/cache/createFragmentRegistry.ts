import { createFragmentRegistry as createRegistry } from "@apollo/client/cache";
import { ActivityInputDetail } from "../activities/fragments/ActivityInputDetail";
import { COMMODITY } from "../commodities/fragments/Commodity";
import { ImplementDetail } from "../equipment/fragments/ImplementDetail";
import { MaintenanceRecord } from "../equipment/fragments/MaintenanceRecord";
import { TractorDetail } from "../equipment/fragments/TractorDetail";
import { FieldCropFragment } from "../fieldCrops/fragments/FieldCrop";
import { BASIC_FIELD } from "../fields/fragments/BasicField";
import { FieldDetailFragment } from "../fields/fragments/FieldDetail";
import { FieldStatsFragment } from "../fields/fragments/FieldStatsFragment";
import { ProductionHistory } from "../fields/fragments/ProductionHistory";
import { DetailedProduct } from "../products/fragments/DetailedProduct";
import { DetailedProductPurchaseSummary } from "../products/fragments/DetailedProductPurchaseSummary";
import { InputPurchase } from "../products/fragments/InputPurchase";
import { ProductActivity } from "../products/fragments/ProductActivity";

/**
 * The fragments that a document may spread by name alone. A domain adds its line here, importing the
 * fragment's own file: its index would close a circle.
 */
export const createFragmentRegistry = () =>
  createRegistry(
    ActivityInputDetail,
    BASIC_FIELD,
    COMMODITY,
    DetailedProduct,
    DetailedProductPurchaseSummary,
    FieldCropFragment,
    FieldDetailFragment,
    FieldStatsFragment,
    ImplementDetail,
    InputPurchase,
    MaintenanceRecord,
    ProductActivity,
    ProductionHistory,
    TractorDetail,
  );
