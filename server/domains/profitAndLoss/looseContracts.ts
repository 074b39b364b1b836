import type { Records } from "../../records.ts";
import type { CashValues } from "../contracts/contractRecords.ts";

/** The sales of a year's grain that nobody has assigned to a marketing plan. */
export const listLooseContracts = (cropYear: number, records: Records) =>
  records
    .list<CashValues>("CashContract", { cropYear })
    .filter(({ enabled, marketedCrop }) => enabled && !marketedCrop);
