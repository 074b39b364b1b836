/*
 * Holds the rules for a ledger entry and the mapping from a stored transaction to form values.
 * Both use the same field names, with the account as an id and the crops as lists of ids. What a
 * new entry lacks starts as null or empty, so the required rules turn an untouched form down.
 */
import { array, number, object, string } from "yup";
import type {
  FinancialAccountAllocateType,
  TransactionFragment,
} from "@/collection/graphql/generated";
import { nanTransform } from "@/lib/validation";

/**
 * Demands an id when `allocateType` equals the given allocation. With "COMMODITY_CROP" an empty
 * `allocateCommodityCrops` fails, while an empty `allocateFieldCrops` passes.
 */
const cropsOf = (allocation: FinancialAccountAllocateType) =>
  array(number().required())
    .default([])
    .when("allocateType", {
      is: allocation,
      // biome-ignore lint/suspicious/noThenProperty: the library's own name
      then: (crops) => crops.min(1, "Choose at least one"),
    });

export const ledgerEntrySchema = object({
  accountId: number().label("Account").required(),
  allocateType: string<FinancialAccountAllocateType>().label("Allocate to").required(),
  allocateCommodityCrops: cropsOf("COMMODITY_CROP"),
  allocateFieldCrops: cropsOf("FIELD_CROP"),
  amount: number().label("Amount").transform(nanTransform).required(),
  cropYear: number().required(),
  date: string().label("Date").required(),
  notes: string().label("Notes").default(""),
});

/**
 * A missing list counts as empty, as for a new entry.
 */
const idsOf = (records: readonly { id: number }[] = []) => records.map(({ id }) => id);

/** What the form shows of an entry, or of a new one for the given year. */
export const toEntryValues = (cropYear: number, entry?: TransactionFragment) => ({
  accountId: entry?.account.id ?? null,
  allocateType: entry?.allocateType ?? null,
  allocateCommodityCrops: idsOf(entry?.allocateCommodityCrops),
  allocateFieldCrops: idsOf(entry?.allocateFieldCrops),
  amount: entry?.amount ?? null,
  cropYear: entry?.cropYear ?? cropYear,
  date: entry?.date ?? "",
  notes: entry?.notes ?? "",
});
