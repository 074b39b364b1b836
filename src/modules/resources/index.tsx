import { BinsCollection } from "@/collection/bins";
import { hasPolicyPermissions, type UserFeature } from "@/collection/graphql/users";
import { Products } from "@/collection/products";
import { BinEditor } from "@/components/bin";
import { ProductInputModal } from "@/components/product/editor/ProductInputModal";
import { RecipeCrud } from "@/components/product_recipe/RecipeCrud";
import { RestrictedAccessWithHeader } from "@/components/ro-ru/feedback";
import { AppInstance as App } from "@/layout/display";
import { addressOf } from "@/lib/addressOf";
import { History } from "@/lib/history";
import type { QueryParams } from "@/lib/query-string";
import { SubRoute } from "@/lib/sub-route";
import type { Collection } from "@/model/base";
import { CropView } from "./CropView";
import { openOver } from "./openOver";
import { RecipeView } from "./RecipeView";
import { readBinDefaults } from "./readDefaults";

const goBack = () => History.back();

/**
 * Reads what an editor needs. Leads back when there is no such record, and says so when nobody knows.
 * Tells whether the editor can be opened.
 */
const findRecord = async (collection: Collection, id?: string) => {
  const { fragment } = History;
  const reading = collection.isUnread ? collection.fetch() : collection.prime();
  await reading.catch(() => {});
  if (History.fragment !== fragment) return false;
  if (!id || collection.get(id)) return true;
  goBack();
  if (collection.isUnread) App.notify("This could not be loaded. Please try again.");
  return false;
};

/** The page beneath stays in sight. */
const editBin = async (id?: string, query?: QueryParams) => {
  if (!(await findRecord(BinsCollection, id))) return;
  App.setTitle(id ? "Edit Bin" : "Add Bin");
  const data = id ? undefined : readBinDefaults(query);
  openOver((onClose) => <BinEditor data={data} id={id} onClose={onClose} />);
};

/** Without an id a product is added. The query may fill its form. */
const editProduct = async (id?: string, data?: QueryParams) => {
  if (!(await findRecord(Products, id))) return;
  App.setTitle(id ? "Edit Product" : "Add Product");
  openOver((onClose) => <ProductInputModal data={data} id={id} onFinish={onClose} />);
};

const editCrop = (id?: string, data?: QueryParams) =>
  App.display(CropView, { id: id ? Number(id) : undefined, data, onFinish: goBack });

const editRecipe = (id?: string) =>
  openOver((onClose) =>
    id ? <RecipeView id={Number(id)} onFinish={onClose} /> : <RecipeCrud onFinish={onClose} />,
  );

type OpenEditor = (id?: string, data?: QueryParams) => unknown;

/** An editor for those who may save what it shows. Others are told that they have no access. */
const forWriters =
  (area: UserFeature, title: string, open: OpenEditor): OpenEditor =>
  (id, data) =>
    hasPolicyPermissions(area, ["write"])
      ? open(id, data)
      : App.display(RestrictedAccessWithHeader, { title });

/** The editors below "#resources". When one is done the address leads back. */
export const init = (prefix: string) =>
  new SubRoute(
    prefix,
    {
      "bins(/:id)": editBin,
      "crops(/:id)": forWriters("fields", "Crop", editCrop),
      // For older links: the settings keep the people.
      "people(/:id)": () =>
        History.navigate(addressOf.settings("users"), { replace: true, trigger: true }),
      "products(/:id)": forWriters("inputs", "Product", editProduct),
      "product_recipes(/:id)": forWriters("inputs", "Mix", editRecipe),
    },
    { createTrailingSlashRoutes: true },
  );
