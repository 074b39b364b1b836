import type { FinancialAccountType } from "@/collection/graphql/generated";
import { Link } from "@/components/ro-ru/link";

interface LedgerCopyProps {
  accountType: FinancialAccountType;
  /** How the text begins where expenses are meant. */
  start?: string;
  conjunction?: "and" | "or";
}

/** What belongs into the ledger, and what follows from the farm's other records. */
export const LedgerCopy = ({
  accountType,
  conjunction = "or",
  start = "Use other expenses",
}: LedgerCopyProps) =>
  accountType === "REVENUE" ? (
    "Use revenue accounts to track revenue not associated with your crops"
  ) : (
    <>
      {start} to track costs not captured by <Link href="/#activity">activities</Link>,{" "}
      <Link href="/#land_costs">land costs</Link>, {conjunction}{" "}
      <Link href="/#products">input purchases</Link>
    </>
  );
