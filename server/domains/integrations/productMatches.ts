/*
 * Links the names that machines give to inputs with the farm's products. Names are cut into pairs
 * of letters and compared, which yields a ranked list of offers and, if the best one scores high
 * enough, an expected product. The product that somebody chooses is stored in the match and, on
 * request, put into the inputs of earlier activities.
 */
import type {
  MutationSetMachineDataProductMatchArgs,
  ProductUnitType,
} from "@/collection/graphql/generated";
import { roundDecimal } from "@/lib/decimal";
import type { Records, Stored } from "../../records.ts";
import { demandValid } from "../../refusal.ts";
import type { Visit } from "../../visit.ts";
import type { ActivityValues, InputValues } from "../activities/activityRecords.ts";
import {
  findProduct,
  measureProduct,
  type ProductValues,
  productTypes,
} from "../products/productRecords.ts";

export type ProductMatch = {
  /**
   * Null as long as nobody has chosen, and again after a choice is given up.
   */
  matchedProduct: number | null;
  /** The provider's name of the input. */
  search: string;
  /**
   * Only products measured in this kind of unit are offered or accepted.
   */
  unitType: ProductUnitType;
};

/** An input that came from a machine remembers what it was called there. */
export type ImportedInput = InputValues & { machineDataName?: string };

/**
 * "UAN 32%" becomes "uan32" and then ua, an, n3, 32. A pair that occurs twice counts once, and a
 * name of one letter has no pairs.
 */
const toPairs = (name: string) => {
  const letters = name.toLowerCase().replace(/[^a-z0-9]/g, "");
  return new Set(Array.from(letters.slice(1), (letter, index) => letters[index] + letter));
};

/** How many pairs of letters two names share, from 0 to 1. */
const compare = (first: Set<string>, second: Set<string>) => {
  const shared = [...first].filter((pair) => second.has(pair)).length;
  // "32-0-0" has the pairs 32, 20 and 00 and shares one with "UAN 32%", which makes 2 / (3 + 4),
  // or 0.286. Two names without pairs would divide by zero, so they score 0.
  return first.size + second.size ? (2 * shared) / (first.size + second.size) : 0;
};

const OFFERED = 5;
const LIKELY = 0.2;
/**
 * A score of 0.286 is enough to be offered, but far from enough to be expected.
 */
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

export const matchResolvers = {
  expectedProduct: (match: ProductMatch, _: unknown, { records }: Visit) => {
    const [best] = rank(match, records);
    return best && best.matchScore >= SURE ? findProduct(records, best.product) : null;
  },
  possibleMatches: (match: ProductMatch, _: unknown, { records }: Visit) => rank(match, records),
};

const rewriteHistory = (search: string, product: number, records: Records) => {
  // The machine's name decides, not the product, so a later choice also finds inputs that an
  // earlier one has filled in.
  const isMeant = (input: ImportedInput) => input.machineDataName === search;
  for (const { id, inputs } of records.list<ActivityValues>("Activity")) {
    if (!inputs.some(isMeant)) continue;
    const rewritten = inputs.map((input) => (isMeant(input) ? { ...input, product } : input));
    records.update("Activity", id, { inputs: rewritten });
  }
};

export const setMachineDataProductMatch = (
  _: unknown,
  { matchId, productId, rewriteHistory: isForAll }: MutationSetMachineDataProductMatchArgs,
  { records }: Visit,
) => {
  const match: Stored<ProductMatch> = records.demand("MachineDataProductMatch", matchId);
  const product = productId && findProduct(records, productId);
  // Checked before anything is written. No product at all is valid; one that can't be found or has
  // another kind of unit is not.
  demandValid({
    productId: !productId || (product && measureProduct(product, records).kind) === match.unitType,
  });
  if (isForAll && productId) rewriteHistory(match.search, productId, records);
  const changes = { matchedProduct: productId ?? null };
  return { ok: true, match: records.update("MachineDataProductMatch", matchId, changes) };
};
