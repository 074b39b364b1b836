import type {
  FinancialAccountAllocateType,
  FinancialAccountType,
} from "@/collection/graphql/generated";
import type { IconName } from "@/components/ro-ru/icon";

interface LedgerWords {
  icon: IconName;
  /** Of one entry, as in "3 expense items". */
  kind: string;
  /** Of many, as in "No matching expenses". */
  many: string;
  title: string;
}

export const ledgerWords: Record<FinancialAccountType, LedgerWords> = {
  EXPENSE: { icon: "expense", kind: "expense", many: "expenses", title: "Expense" },
  REVENUE: { icon: "revenue", kind: "revenue", many: "revenue", title: "Revenue" },
};

/** What bears an entry. */
export const allocationNames: Record<FinancialAccountAllocateType, string> = {
  COMMODITY_CROP: "Specific crop(s)",
  FIELD_CROP: "Specific field(s)",
  UNALLOCATED: "Overhead",
};
