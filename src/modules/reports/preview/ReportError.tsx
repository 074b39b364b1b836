import { Button } from "@/components/ro-ru/button";
import { SupportEmailLink } from "@/components/ro-ru/contact";
import { BlankSlate } from "@/components/ro-ru/display";

/** Says that a report, or what it asks for, could not be read. */
export const ReportError = ({ onRetry }: { onRetry?: () => void }) => (
  <BlankSlate icon="error" title="Error Loading Report">
    <p>
      This is often because it is taking too long to load the results. Please try adjusting your
      filters to request less data and try again. Please email us at <SupportEmailLink /> if you
      continue to have issues loading your report.
    </p>
    {onRetry && (
      <Button color="primary" onClick={() => onRetry()}>
        Try again
      </Button>
    )}
  </BlankSlate>
);
