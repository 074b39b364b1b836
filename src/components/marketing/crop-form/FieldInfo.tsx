/*
 * Writes a one-line summary of some field records, with `calculateAcreage` giving the sums and
 * `tellAcres` the wording.
 */
import type { ComponentPropsWithoutRef } from "react";
import { writeDecimals } from "@/lib/decimal";
import { calculateAcreage } from "./calculateAcreage";
import type { FieldRecord } from "./useFieldRecords";

interface FieldInfoProps extends ComponentPropsWithoutRef<"span"> {
  commodity?: { id: number; name: string } | null;
  cropYear?: number | null;
  delimiter?: "comma" | "dot";
  fields: readonly FieldRecord[];
}

const delimiters = { comma: ", ", dot: "  · " };

/**
 * Singular or plural follows the rounded text and not the number, so an amount that is written as
 * 1.0 gets "acre" even if it isn't exactly one.
 */
const tellAcres = (amount: number) => {
  const text = writeDecimals(amount, 1);
  return `${text} ${text === "1.0" ? "acre" : "acres"}`;
};

/** Sums up the chosen fields: how many, how much of the crop grows there, and their size. */
export const FieldInfo = ({
  commodity,
  cropYear,
  delimiter = "dot",
  fields,
  ...attributes
}: FieldInfoProps) => {
  if (!fields.length) return null;
  // Without a commodity the middle part is null or undefined, and the filter drops it before the
  // delimiters are set.
  const parts = [
    `${fields.length} ${fields.length === 1 ? "field" : "fields"}`,
    commodity && `${tellAcres(calculateAcreage(fields, commodity.id, cropYear))} ${commodity.name}`,
    `${tellAcres(calculateAcreage(fields))} total`,
  ];
  return <span {...attributes}> {parts.filter(Boolean).join(delimiters[delimiter])}</span>;
};
