/*
 * Shows what users see while something loads, fails or is not open to them. Only the failing chart
 * has state; the other examples are fixed, and the retry handler merely sends a notice.
 */
import { useState } from "react";
import { Button } from "@/components/ro-ru/button";
import {
  ErrorBoundary,
  ErrorComponent,
  LoadingFailure,
  LoadingWrapper,
  RestrictedAccessBlankslate,
  RestrictedAccessWithHeader,
} from "@/components/ro-ru/feedback";
import { notify } from "@/lib/channel";
import { Example } from "../gallery/Example";

/**
 * The error is thrown while rendering because React error boundaries do not catch errors from
 * event handlers.
 */
const RainChart = ({ isBroken }: { isBroken: boolean }) => {
  if (isBroken) throw new Error("The chart of the gallery fails on purpose");
  return <p>4.2 inches since May</p>;
};

const BoundaryExample = () => {
  // One flag drives both the chart and the reset key. A press on Mend turns it from true to false,
  // so the key changes in the same render in which the chart stops throwing. The button stands
  // outside the boundary and therefore stays usable while the fallback is shown.
  const [isBroken, setBroken] = useState(false);
  return (
    <>
      <ErrorBoundary fallback={<p>No rain data</p>} resetKey={isBroken}>
        <RainChart isBroken={isBroken} />
      </ErrorBoundary>
      <Button onClick={() => setBroken(!isBroken)}>{isBroken ? "Mend" : "Break"} the chart</Button>
    </>
  );
};

export const FeedbackExamples = () => (
  <>
    <Example title="Loading">
      <LoadingWrapper loadingText="Loading fields…" minHeight={160} />
    </Example>
    <Example title="A part that fails alone">
      <BoundaryExample />
    </Example>
    <Example title="Records that could not be read">
      <LoadingFailure
        onRetry={() => notify("Asked again")}
        title="Your fields could not be loaded"
      />
    </Example>
    <Example title="A page that fails">
      <ErrorComponent compact />
    </Example>
    <Example title="No access">
      <RestrictedAccessBlankslate />
    </Example>
    <Example title="No access to a page">
      <RestrictedAccessWithHeader title="Profit & Loss" />
    </Example>
  </>
);
