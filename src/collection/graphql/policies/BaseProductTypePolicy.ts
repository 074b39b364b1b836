/*
 * Builds a product's `shortDescription` from its maker and a few words that depend on its record
 * type. The describers may return empty parts; `describeProduct` drops these and joins the rest
 * with spaces, as in "Prairie White Corn Seed".
 */
import type { FieldFunctionOptions, Reference, TypePolicy } from "@apollo/client";
import { capitalize, startCase } from "lodash-es";

type ReadField = FieldFunctionOptions["readField"];

const describeChemical = (readField: ReadField) => [
  capitalize(readField<string>("chemicalType") ?? ""),
  readField("restrictedUse") === true ? "(Restricted)" : "",
];

const describeFertilizer = (readField: ReadField) => {
  const type = capitalize(readField<string>("type") ?? "");
  const analysis = [
    readField<number>("percentNitrogen"),
    readField<number>("percentPhosphate"),
    readField<number>("percentPotash"),
  ];
  // Zero is a real percentage, so only a missing one hides the analysis: 11, 52 and 0 give
  // "Fertilizer, 11-52-0".
  const isAnalysed = analysis.every((percent) => percent !== undefined && percent !== null);
  return [isAnalysed ? `${type}, ${analysis.map(Number).join("-")}` : type];
};

const describeSeed = (readField: ReadField) => {
  const commodity = readField<Reference>("commodity");
  const name = commodity ? readField<string>("name", commodity) : undefined;
  return [startCase(name ?? ""), capitalize(readField<string>("type") ?? "")];
};

const describeKind = (readField: ReadField): string[] => {
  switch (readField("__typename")) {
    case "ChemicalProduct":
      return describeChemical(readField);
    case "FertilizerProduct":
      return describeFertilizer(readField);
    case "SeedProduct":
      return describeSeed(readField);
    case "WaterProduct":
      return ["Water"];
    default:
      return [];
  }
};

const describeProduct = (readField: ReadField): string => {
  // With `||` an empty brand gives way to the manufacturer too, and an empty manufacturer to
  // "Generic".
  const maker = readField<string>("brand") || readField<string>("manufacturer") || "Generic";
  return [maker, ...describeKind(readField)].filter(Boolean).join(" ");
};

export const BaseProductTypePolicy: TypePolicy = {
  fields: {
    shortDescription: (_, { readField }) => describeProduct(readField),
  },
};
