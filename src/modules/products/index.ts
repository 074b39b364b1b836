/*
 * Maps the addresses of the products section to its two screens. The id arrives as text and is
 * turned into a number; for a text such as "abc" that is NaN, which useProductDetailData answers
 * without a query.
 */
import { AppInstance as App, loadScreen } from "@/layout/display";
import { SubRoute } from "@/lib/sub-route";
import { ProductIndexPage } from "./list/ProductIndexPage";

/**
 * Imported on demand, so the detail code stays out of the first load.
 */
const ProductDetailsPage = loadScreen(
  async () => (await import("./detail/ProductDetailsPage")).ProductDetailsPage,
);

/** The screens below "#products": the year's inputs, and one of them. */
export const init = (prefix: string) =>
  new SubRoute(
    prefix,
    {
      "": () => App.display(ProductIndexPage, { screenName: "Inputs" }),
      ":id": (id) =>
        App.display(ProductDetailsPage, { productId: Number(id), screenName: "Input Details" }),
    },
    { createTrailingSlashRoutes: true },
  );
