export { getUnitType } from "./input/getUnitType";
export { ProductInputChooser } from "./input/ProductInputChooser";
export { ProductUnitChooser } from "./input/ProductUnitChooser";
export { RateChooser } from "./input/RateChooser";
export { ProductChooser, type ProductRow } from "./ProductChooser";
export {
  PurchaseInputChooser,
  type PurchaseRow,
} from "./PurchaseInputChooser";
export {
  ProductAmountRemainingUnit,
  ProductApplyUnit,
  ProductPurchaseUnit,
} from "./productUnits";
