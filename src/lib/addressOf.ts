import { stringify } from "@/lib/query-string";

type Id = number | string;

const withQuery = (address: string, params: object) => {
  const query = stringify(params);
  return query ? `${address}?${query}` : address;
};

interface LayerChoice {
  type?: "crops" | "imagery" | "soil.ssurgo" | "yield.512";
  /** Names the picture. */
  id?: Id;
}

/**
 * Where the pages of records are, for links and for `History.navigate`. A list has the address of its
 * module: "#fields".
 */
export const addressOf = {
  activity: (id: Id) => `#activity/${id}`,
  activityEditor: (id: Id) => `#activity/${id}?action=edit`,
  agreement: (id: Id) => `#land_costs/${id}`,
  bin: (id: Id) => `#inventory/bin/${id}`,
  binEditor: (id: Id) => `#resources/bins/${id}`,
  buyer: (id: Id) => `#prices/local/buyers/${id}`,
  cropEditor: (id: Id) => `#resources/crops/${id}`,
  field: (id: Id) => `#fields/${id}`,
  /** All that is known of one side of a field, as "rainfall" or "attachments". */
  fieldAspect: (id: Id, aspect: string) => `#fields/${id}/${aspect}`,
  fieldEditor: (id: Id) => `#fields/${id}/edit`,
  fieldLayers: (id: Id, layer: LayerChoice = {}) => withQuery(`#map/${id}/layers`, layer),
  fieldOnMap: (id: Id) => `#map/${id}`,
  /** The quotes of a futures contract, as "ZCZ27". */
  futuresQuotes: (symbol: string) => `#prices/futures/contract/${encodeURIComponent(symbol)}`,
  machine: (type: "implement" | "tractor", id: Id) => `#equipment/${type}/${id}`,
  marketedCrop: (year: number, id: Id) => `#marketing/${year}/${id}`,
  /** A marketed crop's contracts, or one of their pages: "futures/new", "options/7/edit". */
  marketedCropContracts: (year: number, id: Id, page?: string) =>
    `#marketing/${year}/${id}/contracts${page ? `/${page}` : ""}`,
  newNote: (fieldId?: Id) => withQuery("#scouting/add", { field_id: fieldId }),
  /** The editor of an own input, as "fertilizer". */
  newProduct: (type: string) => withQuery("#resources/products", { type }),
  note: (id: Id) => `#scouting/${id}`,
  product: (id: Id) => `#products/${id}`,
  productEditor: (id: Id) => `#resources/products/${id}`,
  report: (id: Id) => `#reports/${encodeURIComponent(id)}`,
  /** A page of the settings, as "zuvu" or "data/yieldData". */
  settings: (page: string) => `#settings/${page}`,
};
