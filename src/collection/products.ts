/*
 * Keeps the farm's products in one shared collection, ordered by lower-cased name with water under
 * a fixed name, and sorts them again when a name changes.
 */
import { Collection } from "@/model/base";
import { ProductModel } from "@/model/product";

/** Water needs no name. */
const getName = (product: ProductModel) =>
  product.get("type") === "water" ? "water" : (product.get("name") ?? "").toLowerCase();

const byName = (a: ProductModel, b: ProductModel) => {
  // Names that differ only in case are equal here.
  if (getName(a) === getName(b)) return 0;
  return getName(a) < getName(b) ? -1 : 1;
};

class ProductsCollection extends Collection<ProductModel> {
  override name = "products";
  override url = "/api/products";

  constructor() {
    super([], { model: ProductModel, comparator: byName });
    this.on("change:name", () => this.sort());
  }
}

/** The products that the farm has described by itself. */
export const Products = new ProductsCollection();
