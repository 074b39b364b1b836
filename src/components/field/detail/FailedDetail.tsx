import { Button } from "@/components/ro-ru/button";
import { useJointFailure } from "@/components/ro-ru/feedback";
import { useAsyncFn } from "@/hooks/useAsyncFn";
import { BlankDetail } from "./BlankDetail";

interface FailedDetailProps {
  /** Asks again for what has failed, and for nothing else. */
  onRetry: () => unknown;
  /** What is missing, as "The crops". */
  subject: string;
}

/** Says that records could not be read, so that nobody takes them for missing. */
export const FailedDetail = ({ onRetry, subject }: FailedDetailProps) => {
  const [{ loading }, retry] = useAsyncFn(async () => {
    await onRetry();
  });
  const isJoint = useJointFailure(onRetry);

  if (isJoint) return <BlankDetail>{subject} could not be loaded.</BlankDetail>;
  return (
    <BlankDetail role="alert">
      {subject} could not be loaded.
      <Button color="primary" link loading={loading} onClick={retry}>
        Try again
      </Button>
    </BlankDetail>
  );
};
