/*
 * Stands in for a table without rows and for a report whose type has no view.
 */
import { BlankSlate } from "@/components/ro-ru/display";

export const NoReportData = () => (
  <BlankSlate title="No Report Data Available">
    <p>
      No data exists for the requested filters.
      <br />
      Refine the report filters and try again.
    </p>
  </BlankSlate>
);
