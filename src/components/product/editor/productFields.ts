/*
 * Describes the product form as data: which attributes each kind of product has, under what label
 * and with what control. The editor draws one row for each entry and lets the same names be filled
 * in beforehand, so an entry added here takes part in both. The keys of the table also decide what
 * counts as a known kind.
 */
import type { ProductAttributes } from "@/model/product";

/**
 * These are the values stored as a product's type, and the type select in ProductInputModal must
 * offer the same ones.
 */
export type ProductKind = "chemical" | "fertilizer" | "seed";

interface Choice {
  label: string;
  /**
   * Booleans are stored as booleans. A select element reports only strings, so the row goes by an
   * entry's place and looks its value up here.
   */
  value: string | boolean;
}

export interface ProductField {
  /**
   * Names the attribute to read and write, and also finds its error. It must be unique within a
   * kind, as it is part of the row's key.
   */
  name: keyof ProductAttributes;
  label: string;
  control: "commodity" | "number" | "percent" | "select" | "text" | "textarea";
  /** The entries of a select. */
  choices?: Choice[];
  /** A first entry that stands for no choice, and what choosing it stores. */
  placeholder?: { label: string; value: "" | false };
}

/**
 * Without "as const" the value would widen to string, which a placeholder's type does not admit.
 */
const chooseType = { label: "Choose Type...", value: "" } as const;

const brand: ProductField = { name: "brand", label: "Brand", control: "text" };
/**
 * Shared by all kinds under one attribute name, so what was typed remains when the type is
 * changed.
 */
const notes: ProductField = { name: "notes", label: "Notes", control: "textarea" };

/**
 * Asked of chemicals and fertilizers only; a seed gets its unit_type from the chosen commodity.
 */
const measures: ProductField[] = [
  {
    name: "unit_type",
    label: "Unit Type",
    control: "select",
    placeholder: chooseType,
    choices: [
      { label: "Volume", value: "volume" },
      { label: "Weight", value: "weight" },
    ],
  },
  { name: "density", label: "Density", control: "number" },
];

/** What is asked of a product of each kind, in the order of the form. */
export const productFields: Record<ProductKind, ProductField[]> = {
  chemical: [
    { name: "name", label: "Chemical Name", control: "text" },
    brand,
    ...measures,
    {
      name: "chemical_type",
      label: "Chemical Type",
      control: "select",
      placeholder: chooseType,
      choices: [
        { label: "Adjuvant", value: "adjuvant" },
        { label: "Fungicide", value: "fungicide" },
        { label: "Herbicide", value: "herbicide" },
        { label: "Insecticide", value: "insecticide" },
      ],
    },
    { name: "epa_number", label: "EPA Number", control: "text" },
    {
      name: "restricted_use",
      label: "Restricted Use?",
      control: "select",
      placeholder: { label: "Select Option...", value: false },
      choices: [
        { label: "Yes, Restricted", value: true },
        { label: "No, Not Restricted", value: false },
      ],
    },
    notes,
  ],
  fertilizer: [
    { name: "name", label: "Fertilizer Name", control: "text" },
    brand,
    ...measures,
    { name: "percent_nitrogen", label: "Percent Nitrogen (N)", control: "percent" },
    { name: "percent_phosphate", label: "Percent Phosphate (P)", control: "percent" },
    { name: "percent_potash", label: "Percent Potash/Potassium (K)", control: "percent" },
    { name: "percent_zinc", label: "Percent Zinc (Zn)", control: "percent" },
    { name: "percent_sulfate", label: "Percent Sulfate", control: "percent" },
    notes,
  ],
  seed: [
    { name: "name", label: "Seed Name", control: "text" },
    brand,
    { name: "commodity_id", label: "Commodity", control: "commodity" },
    {
      name: "generic",
      label: "Generic?",
      control: "select",
      choices: [
        { label: "Yes, Generic", value: true },
        { label: "No, Not Generic", value: false },
      ],
    },
    { name: "relative_maturity", label: "Relative Maturity", control: "number" },
    notes,
  ],
};

/**
 * Looks only at the table's own keys, so "toString" is refused although every object inherits it.
 * A missing type becomes "undefined", which is no key either.
 */
export const isProductKind = (type: unknown): type is ProductKind =>
  Object.hasOwn(productFields, String(type));
