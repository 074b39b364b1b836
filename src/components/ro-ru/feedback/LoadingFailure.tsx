import { Button } from "@/components/ro-ru/button";
import { BlankSlate } from "@/components/ro-ru/display";
import { useAsyncFn } from "@/hooks/useAsyncFn";
import { useJointFailure } from "./useJointFailure";

interface LoadingFailureProps {
  /** Asks again for what is missing. */
  onRetry: () => unknown;
  /** What is missing, as "Your fields could not be loaded". */
  title: string;
}

/** Stands in for records that could not be read, so that nobody takes the farm for empty. */
export const LoadingFailure = ({ onRetry, title }: LoadingFailureProps) => {
  const [{ loading }, retry] = useAsyncFn(async () => {
    await onRetry();
  });
  if (useJointFailure(onRetry)) return <BlankSlate icon="error" title={title} />;
  return (
    <BlankSlate icon="error" title={title}>
      <p>Please check your connection and try again.</p>
      <Button color="primary" loading={loading} onClick={retry} size="lg">
        Try again
      </Button>
    </BlankSlate>
  );
};
