import { Button } from "@/components/ro-ru/button";
import { BlankSlate } from "@/components/ro-ru/display";

/** Says that the inputs could not be read, so that nobody takes the year for empty. */
export const ProductsFailure = ({ onRetry }: { onRetry: () => void }) => (
  <BlankSlate icon="error" title="Your inputs could not be loaded">
    <p>Please check your connection and try again.</p>
    <Button color="primary" onClick={onRetry} size="lg">
      Try again
    </Button>
  </BlankSlate>
);
