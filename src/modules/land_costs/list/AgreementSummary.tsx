/*
 * Counts the listed agreements by kind and sets their number against the farm's total.
 */
import { countBy } from "lodash-es";
import { PageSummary, ResponsiveFigure } from "@/components/ro-ru/display";
import type { Agreements } from "../filters/agreementFilters";

interface AgreementSummaryProps {
  shown: Agreements;
  /** How many the farm has. */
  total: number;
}

/** How many agreements are listed, and of which kinds. */
export const AgreementSummary = ({ shown, total }: AgreementSummaryProps) => {
  // Kinds without agreements are absent from the counts, hence the zeros: two loans and a lease
  // give LOAN 2, LEASE 1 and REVENUE 0.
  const { LEASE = 0, LOAN = 0, REVENUE = 0 } = countBy(shown, "agreementType");
  return (
    <PageSummary>
      <ResponsiveFigure isPrimary label="Agreements" of={total} value={shown.length} />
      <ResponsiveFigure label="Loans" value={LOAN} />
      <ResponsiveFigure label="Leases" value={LEASE} />
      <ResponsiveFigure label="Revenue" value={REVENUE} />
    </PageSummary>
  );
};
