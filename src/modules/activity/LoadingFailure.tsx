/*
 * Shows an error with the caller's title and a button that calls `onRetry`; loading again is left
 * to the caller.
 */
import { Button } from "@/components/ro-ru/button";
import { BlankSlate } from "@/components/ro-ru/display";

interface LoadingFailureProps {
  onRetry: () => void;
  /** What could not be loaded. */
  title: string;
}

export const LoadingFailure = ({ onRetry, title }: LoadingFailureProps) => (
  <BlankSlate icon="error" title={title}>
    <p>Please check your connection and try again.</p>
    <Button color="primary" onClick={onRetry}>
      Try again
    </Button>
  </BlankSlate>
);
