/*
 * Reads and writes the farm's own chemical, fertilizer and seed products through REST routes. A
 * write runs from readValues through toProduct, which builds a full product, to check and, for an
 * existing product, checkMeasure, and only then is it stored. Reads and writes both answer through
 * describe, so a saved product looks just like a listed one. Products marked public stay out of
 * the list and count as not found. Each route goes through guarded, which checks the right and
 * runs the work in one transaction.
 */
import type { ChemicalProductType } from "@/collection/graphql/generated";
import { answerJson } from "../../answers.ts";
import type { RestCall, RestResolver } from "../../domain.ts";
import { toWire } from "../../names.ts";
import {
  isDerived,
  isFlag,
  isText,
  isTyped,
  type KnownValues,
  readValues,
} from "../../readValues.ts";
import type { Records } from "../../records.ts";
import { demandValid, invalid, notFound } from "../../refusal.ts";
import { idOf } from "../../rest.ts";
import { type Action, demandRight } from "../../session/rights.ts";
import type { Visit } from "../../visit.ts";
import type { ActivityValues } from "../activities/activityRecords.ts";
import type { UnitKind } from "./amounts.ts";
import {
  findProduct,
  measureProduct,
  type ProductRecord,
  type ProductValues,
  productTypes,
} from "./productRecords.ts";

type Kind = "chemical" | "fertilizer" | "seed";

/**
 * Gives the record type to create for each kind, and also decides in isKind which kinds can be
 * saved. Water products have no entry, so they can be read and deleted here but not written.
 */
const recordTypes: Record<Kind, string> = {
  chemical: "ChemicalProduct",
  fertilizer: "FertilizerProduct",
  seed: "SeedProduct",
};

const chemicalTypes: ChemicalProductType[] = ["ADJUVANT", "FUNGICIDE", "HERBICIDE", "INSECTICIDE"];
const unitKinds: UnitKind[] = ["COUNT", "VOLUME", "WEIGHT"];

/**
 * The OwnProduct type, the accepted values and toProduct all build on this list, so a name added
 * here reaches all three. Its rule in check has to be written by hand.
 */
const numbers = [
  "density",
  "percentNitrogen",
  "percentPhosphate",
  "percentPotash",
  "percentSulfate",
  "percentZinc",
  "relativeMaturity",
] as const;

type OwnProduct = ProductValues &
  Partial<Record<(typeof numbers)[number], number | null>> & {
    chemicalType?: ChemicalProductType | null;
    epaNumber?: string | null;
    generic?: boolean | null;
    notes?: string;
  };

type Sent = Record<string, unknown>;

/**
 * The derived names are ones that describe puts into an answer. They are known here, but toProduct
 * takes nothing from them.
 */
const productValues: KnownValues = {
  ...Object.fromEntries(numbers.map((name) => [name, isTyped])),
  brand: isText,
  chemicalType: isText,
  commodityId: isTyped,
  description: isDerived,
  editPath: isDerived,
  epaNumber: isText,
  generic: isFlag,
  legacy: isDerived,
  manufacturer: isText,
  name: isText,
  notes: isText,
  restrictedUse: isFlag,
  type: isText,
  unitType: isText,
};

const textOf = (value: unknown) => (typeof value === "string" ? value.trim() : "");

/** Forms send what was typed: an empty text for a number that isn't known. */
const numberOf = (value: unknown) => {
  // Zero is kept apart from unknown: "0" gives 0 and "" gives null. Text such as "abc" gives NaN,
  // which check refuses for each of the numbers.
  if (value === null || value === undefined || value === "") return null;
  return Number(value);
};

/**
 * Ignores case and outer spaces, so " weight" finds WEIGHT. Gives undefined when no name fits.
 */
const oneOf = <Name extends string>(names: readonly Name[], value: unknown) =>
  names.find((name) => name === textOf(value).toUpperCase());

/**
 * Builds the whole product, not just what changed: a number that is missing from sent becomes
 * null. That is why save lays the stored values underneath first. Spreading false adds nothing, so
 * chemical and seed fields appear only on their own kind.
 */
const toProduct = (sent: Sent, kind: Kind): OwnProduct => ({
  ...Object.fromEntries(numbers.map((name) => [name, numberOf(sent[name])])),
  brand: textOf(sent.brand) || null,
  manufacturer: textOf(sent.manufacturer) || null,
  name: textOf(sent.name),
  notes: textOf(sent.notes),
  public: false,
  type: kind === "seed" ? "SEED" : kind === "chemical" ? "CHEMICAL" : "FERTILIZER",
  unitType: oneOf(unitKinds, sent.unitType) ?? "WEIGHT",
  ...(kind === "chemical" && {
    chemicalType: oneOf(chemicalTypes, sent.chemicalType),
    epaNumber: textOf(sent.epaNumber) || null,
    restrictedUse: sent.restrictedUse === true,
  }),
  ...(kind === "seed" && {
    commodity: Number(sent.commodityId),
    generic: sent.generic !== false,
  }),
});

/** Whether amounts of it stand anywhere. In another kind of unit they would mean nothing. */
const isMeasured = ({ id }: ProductRecord, records: Records) =>
  records.related("ProductPurchase", "product", id).length > 0 ||
  records.related("ProductRecipeIngredient", "productId", id).length > 0 ||
  records
    .list<ActivityValues>("Activity")
    .some(({ inputs }) => inputs.some(({ product }) => product === id));

/**
 * Refuses a change of unit kind once amounts exist. Moving a used seed from a commodity counted by
 * COUNT to one by WEIGHT fails, for instance. The records are searched only if the kind differs,
 * and a seed's error names the commodity because its unit comes from there.
 */
const checkMeasure = (product: OwnProduct, before: ProductRecord, { records }: Visit) => {
  const [former, kind] = [before, product].map((one) => measureProduct(one, records).kind);
  if (kind === former || !isMeasured(before, records)) return;
  throw invalid({ [product.type === "SEED" ? "commodity_id" : "unit_type"]: "in use" });
};

/**
 * Needs sent beside the product because toProduct falls back to WEIGHT, which would hide a missing
 * or unknown unit. Seed is exempt, as its commodity sets the unit.
 */
const check = (product: OwnProduct, sent: Sent, { records }: Visit) => {
  const isSeed = product.type === "SEED";
  const nutrients = [product.percentNitrogen, product.percentPhosphate, product.percentPotash];
  const shares = nutrients.map((percentage) => percentage ?? 0);
  // Unknown shares count as 0. Shares of 46, 0 and 0 pass, while 60, 30 and 20 make 110 and fail.
  // NaN fails too, since it is not >= 0.
  const isMixture =
    shares.every((share) => share >= 0) && shares.reduce((sum, share) => sum + share, 0) <= 100;
  const isMeasure = (value?: number | null) => !Number.isNaN(value ?? 0) && (value ?? 0) >= 0;
  demandValid({
    name: product.name !== "",
    chemical_type: product.type !== "CHEMICAL" || Boolean(product.chemicalType),
    commodity_id: !isSeed || records.get("Commodity", product.commodity) !== undefined,
    density: isMeasure(product.density),
    percent_nitrogen: isMixture,
    percent_sulfate: !Number.isNaN(product.percentSulfate),
    percent_zinc: !Number.isNaN(product.percentZinc),
    relative_maturity: isMeasure(product.relativeMaturity),
    unit_type: isSeed || Boolean(oneOf(unitKinds, sent.unitType)),
  });
};

const describe = (product: ProductRecord, visit: Visit) => {
  // Takes out what must not go into the answer as it is stored; type and commodity return below in
  // another form.
  const { __typename, commodity, public: isPublic, type, ...values } = product;
  const { chemicalType }: OwnProduct = product;
  const described = {
    ...values,
    ...(chemicalType && { chemicalType: chemicalType.toLowerCase() }),
    ...(commodity && { commodityId: commodity }),
    description: product.name,
    enterpriseId: visit.records.farm,
    legacy: false,
    type: type.toLowerCase(),
    unitType: measureProduct(product, visit.records).kind.toLowerCase(),
  };
  return { ...Object(toWire(described)), editPath: `#resources/products/${product.id}` };
};

/**
 * A public product gets the same answer as a missing one, so no route here can show, change or
 * delete it by its id.
 */
const findOwn = (visit: Visit, call: RestCall) => {
  const product = findProduct(visit.records, idOf(call));
  if (!product || product.public) throw notFound();
  return product;
};

/**
 * Looks at own keys only, so a sent type such as "constructor" is no kind.
 */
const isKind = (value: unknown): value is Kind => Object.hasOwn(recordTypes, String(value));

const save = (visit: Visit, call: RestCall, before?: ProductRecord) => {
  // What was sent wins over what is stored, so an update may leave values out.
  const sent: Sent = { ...before, ...readValues(call.body, productValues) };
  // An existing product keeps its type, whatever type was sent.
  const kind = (before?.type ?? textOf(sent.type)).toLowerCase();
  if (!isKind(kind)) throw invalid({ type: "unknown" });
  // The record calls it commodity but the form commodityId, so the stored one is handed over under
  // that name, where a sent one overrides it.
  const values = toProduct({ commodityId: before?.commodity, ...sent }, kind);
  // Must come before checkMeasure: with an unknown commodity, measureProduct would fall back to
  // the product's own unit and compare the wrong kinds.
  check(values, sent, visit);
  if (before) checkMeasure(values, before, visit);
  return before
    ? visit.change<ProductValues>(before.__typename, before.id, values)
    : visit.create<ProductValues>(recordTypes[kind], values);
};

const guarded =
  (action: Action, resolve: (visit: Visit, call: RestCall) => unknown): RestResolver =>
  (visit, call) => {
    demandRight(visit.person, "inputs", action);
    return answerJson(visit.transaction(() => resolve(visit, call)));
  };

/** A product goes with its purchases and with all that tells of its use. */
export const removeUses = ({ id }: { id: number }, visit: Visit) => {
  const { records } = visit;
  // Copied into one list before anything is removed, so the loop doesn't depend on lists that its
  // own removals may touch.
  const related = [
    ...records.related("ProductPurchase", "product", id),
    ...records.related("ProductUse", "product", id),
    ...records.related("ProductRecipeIngredient", "productId", id),
  ];
  for (const one of related) records.remove(one.__typename, one.id);
  for (const activity of records.list<ActivityValues>("Activity")) {
    const inputs = activity.inputs.filter(({ product }) => product !== id);
    // Only activities that lose an input are written; the others stay untouched.
    if (inputs.length < activity.inputs.length) records.update("Activity", activity.id, { inputs });
  }
};

/** The farm's own products, as the older parts of the application read and write them. */
export const ownProductRoutes: Record<string, RestResolver> = {
  "GET /api/products": guarded("read", (visit) =>
    productTypes
      .flatMap((type) => visit.records.list<ProductValues>(type, { public: false }))
      .map((product) => describe(product, visit)),
  ),
  "GET /api/products/:id": guarded("read", (visit, call) => describe(findOwn(visit, call), visit)),
  "POST /api/products": guarded("write", (visit, call) => describe(save(visit, call), visit)),
  "PUT /api/products/:id": guarded("write", (visit, call) =>
    describe(save(visit, call, findOwn(visit, call)), visit),
  ),
  "DELETE /api/products/:id": guarded("delete", (visit, call) => {
    const { __typename, id } = findOwn(visit, call);
    visit.remove(__typename, id);
    return { id, ok: true };
  }),
};
