import type {
  ActivityInputAmountUnit,
  MutationSetMachineDataProductMatchArgs,
  ProductUnitType,
} from "@/collection/graphql/generated";
import { roundDecimal } from "@/lib/decimal";
import type { Records, Stored } from "../../records.ts";
import { demandPresent, demandValid } from "../../refusal.ts";
import type { Visit } from "../../visit.ts";
import type { ActivityValues, InputValues } from "../activities/activityRecords.ts";
import type { CropValues } from "../fields/cropRules.ts";
import { isMeasuredIn } from "../products/amounts.ts";
import {
  findProduct,
  measureProduct,
  type ProductValues,
  productTypes,
} from "../products/productRecords.ts";
import { noteProductUse } from "../products/productUses.ts";

export type ProductMatch = {
  matchedProduct: number | null;
  /** The provider's name of the input. */
  search: string;
  unitType: ProductUnitType;
};

/** An input that came from a machine remembers what it was called there. */
export type ImportedInput = InputValues & { machineDataName?: string };

/** Work that came from a machine. */
export type ImportedWork = Omit<ActivityValues, "inputs"> & {
  inputs: ImportedInput[];
  /** By which its provider knows it. */
  machineDataKey?: string;
  /** What was brought out under names that mean no product yet. Nobody knows what it has cost. */
  unidentified?: Omit<ImportedInput, "product">[];
};

const toPairs = (name: string) => {
  const letters = name.toLowerCase().replace(/[^a-z0-9]/g, "");
  return new Set(Array.from(letters.slice(1), (letter, index) => letters[index] + letter));
};

/** How many pairs of letters two names share, from 0 to 1. */
const compare = (first: Set<string>, second: Set<string>) => {
  const shared = [...first].filter((pair) => second.has(pair)).length;
  return first.size + second.size ? (2 * shared) / (first.size + second.size) : 0;
};

const OFFERED = 5;
const LIKELY = 0.2;
const SURE = 0.75;

const rank = ({ search, unitType }: ProductMatch, records: Records) => {
  const wanted = toPairs(search);
  return productTypes
    .flatMap((type) => records.list<ProductValues>(type))
    .filter((product) => measureProduct(product, records).kind === unitType)
    .map(({ id, name }) => ({
      matchScore: roundDecimal(compare(wanted, toPairs(name)), 3),
      product: id,
    }))
    .filter(({ matchScore }) => matchScore >= LIKELY)
    .sort((a, b) => b.matchScore - a.matchScore)
    .slice(0, OFFERED);
};

const guessProduct = (match: ProductMatch, records: Records) => {
  const [best] = rank(match, records);
  return best && best.matchScore >= SURE ? findProduct(records, best.product) : undefined;
};

export const matchResolvers = {
  expectedProduct: (match: ProductMatch, _: unknown, { records }: Visit) =>
    guessProduct(match, records),
  possibleMatches: (match: ProductMatch, _: unknown, { records }: Visit) => rank(match, records),
};

/** What somebody has chosen holds, then what the name says by itself. */
const productOf = (match: ProductMatch, records: Records) =>
  findProduct(records, match.matchedProduct) ?? guessProduct(match, records);

const unitTypes: ProductUnitType[] = ["COUNT", "VOLUME", "WEIGHT"];

/** Tells which products machines mean. Names that were never heard before are written down for a match. */
export const openGlossary = (records: Records) => {
  const keyOf = ({ search, unitType }: Omit<ProductMatch, "matchedProduct">) =>
    `${unitType} ${search}`;
  const matches = records.list<ProductMatch>("MachineDataProductMatch");
  const products = new Map(matches.map((match) => [keyOf(match), productOf(match, records)?.id]));

  return (search: string, unit: ActivityInputAmountUnit) => {
    const unitType = unitTypes.find((kind) => isMeasuredIn({ kind }, unit)) ?? "WEIGHT";
    const match = { matchedProduct: null, search, unitType };
    const key = keyOf(match);
    if (!products.has(key)) {
      records.create<ProductMatch>("MachineDataProductMatch", match);
      products.set(key, productOf(match, records)?.id);
    }
    return products.get(key);
  };
};

const isIdentified = (input: Omit<ImportedInput, "product">): input is ImportedInput =>
  "product" in input && input.product !== undefined;

/** Leaves what people have written down unread. The database counts a true as 1. */
const listImportedWork = (records: Records) =>
  records.relatedToAny<ImportedWork>("Activity", "isMachineData", [1]);

/** Inputs under that name become the product that it means, or are unidentified again. */
const rewriteHistory = (match: ProductMatch, records: Records) => {
  const product = productOf(match, records)?.id;
  const years = new Set<number>();
  const isMeant = ({ amountUnit, machineDataName }: Omit<ImportedInput, "product">) =>
    machineDataName === match.search && isMeasuredIn({ kind: match.unitType }, amountUnit);
  for (const { crop, id, ...work } of listImportedWork(records)) {
    const inputs = [...work.inputs, ...(work.unidentified ?? [])];
    if (!inputs.some(isMeant)) continue;
    const rewritten = inputs.map((input) => (isMeant(input) ? { ...input, product } : input));
    records.update("Activity", id, {
      inputs: rewritten.filter(isIdentified),
      unidentified: rewritten.filter((input) => !isIdentified(input)),
    });
    years.add(records.get<CropValues>("Crop", crop)?.cropYear ?? 0);
  }
  if (product) for (const year of years) noteProductUse(records, [product], year);
};

export const setMachineDataProductMatch = (
  _: unknown,
  { matchId, productId, rewriteHistory: isForAll }: MutationSetMachineDataProductMatchArgs,
  { records }: Visit,
) => {
  const before: Stored<ProductMatch> = records.demand("MachineDataProductMatch", matchId);
  const product = productId && findProduct(records, productId);
  demandPresent({ productId: !productId || product !== undefined });
  demandValid({
    productId: !product || measureProduct(product, records).kind === before.unitType,
  });
  const match = records.update<ProductMatch>("MachineDataProductMatch", matchId, {
    matchedProduct: productId ?? null,
  });
  if (isForAll) rewriteHistory(match, records);
  return { ok: true, match };
};
