/*
 * Describes a product and the conditions under which its attributes are acceptable. What is
 * required depends on the type, and in places on whether the product is new, so `when` wraps a
 * rule in a condition on the whole record. The three main nutrients share one list of rules, which
 * looks at them singly and then at their sum.
 */
import { getUnitTypes } from "@/lib/units";
import { Model, rules } from "./base";
import type { Rule } from "./base/validation/rules";

export interface ProductAttributes {
  id: number;
  type: "chemical" | "fertilizer" | "seed" | "water" | null;
  name: string | null;
  brand: string;
  notes: string;
  /** "volume", "weight" or "count" */
  unit_type: string | null;
  density: string | number;
  percent_nitrogen: string | number;
  percent_phosphate: string | number;
  percent_potash: string | number;
  percent_zinc: string | number;
  percent_sulfate: string | number;
  chemical_type: string;
  epa_number: string;
  restricted_use: boolean;
  commodity_id: number;
  generic: boolean;
  relative_maturity: string | number;
}

/**
 * Only these three count towards the total; zinc and sulfate are checked for being numbers and no
 * more.
 */
const nutrients = ["percent_nitrogen", "percent_phosphate", "percent_potash"];

const isEmpty = (value: unknown) =>
  value === undefined || value === null || String(value).trim() === "";

/** Applies the rule to products for which the condition holds. */
const when =
  (condition: (product: Record<string, unknown>) => boolean, rule: Rule): Rule =>
  (value, product) =>
    condition(product) ? rule(value, product) : undefined;

/**
 * No id means not stored yet. Stored products are not held to these requirements, so older ones
 * with gaps can still be saved.
 */
const isNew =
  (type: string) =>
  ({ id, ...product }: Record<string, unknown>) =>
    !id && product.type === type;

/** A new fertilizer has all three nutrients or none. Together they are no more than the whole. */
const nutrientRules: Rule[] = [
  when(
    (product) =>
      isNew("fertilizer")(product) && nutrients.some((nutrient) => !isEmpty(product[nutrient])),
    rules.required,
  ),
  rules.pattern("number"),
  (value) => {
    // Text such as "abc" becomes NaN, which is neither below 0 nor above 100 and passes here; the
    // "number" pattern before this rule has caught it.
    if (isEmpty(value)) return undefined;
    return Number(value) < 0 || Number(value) > 100 ? "Must be between 0 and 100" : undefined;
  },
  (value, product) => {
    // The sum is judged only when all three are on the record; null is allowed and counts as 0.
    if (isEmpty(value) || nutrients.some((nutrient) => product[nutrient] === undefined)) {
      return undefined;
    }
    // Values may be strings, so they are converted before adding. With 40, 40 and 30 the total is
    // 110, and each nutrient that is filled in gets the message.
    const total = nutrients.reduce((sum, nutrient) => sum + Number(product[nutrient] ?? 0), 0);
    return total > 100 ? "Total percentage cannot exceed 100" : undefined;
  },
];

/** Something that the farm puts on its fields, and keeps records of by itself. */
export class ProductModel extends Model<ProductAttributes> {
  override urlRoot = "/api/products";
  /**
   * Order matters within a list, since `findErrors` keeps the first failure: a new seed without a
   * commodity hears that it is required.
   */
  override validation = {
    name: [when(({ type }) => type !== "water", rules.required)],
    type: [rules.required],
    density: [rules.pattern("number"), rules.min(0)],
    unit_type: [
      when(({ type }) => type === "chemical" || type === "fertilizer", rules.required),
      rules.oneOf(getUnitTypes()),
    ],
    percent_nitrogen: nutrientRules,
    percent_phosphate: nutrientRules,
    percent_potash: nutrientRules,
    percent_zinc: [rules.pattern("number")],
    percent_sulfate: [rules.pattern("number")],
    chemical_type: [
      when(({ type }) => type === "chemical", rules.required),
      rules.oneOf(["adjuvant", "fungicide", "herbicide", "insecticide"]),
    ],
    commodity_id: [
      when(isNew("seed"), rules.required),
      rules.pattern("digits"),
      rules.range(1, 100_000_000_000),
    ],
    relative_maturity: [rules.pattern("number"), rules.min(0)],
  };

  /**
   * Null counts as empty, so an untouched type still fails `required`, while `oneOf` lets an
   * untouched unit type pass.
   */
  override defaults(): Partial<ProductAttributes> {
    return { unit_type: null, name: null, type: null };
  }
}
