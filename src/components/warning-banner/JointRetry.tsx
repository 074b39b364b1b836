import { type ReactNode, useCallback, useMemo, useState } from "react";
import { Spacing } from "@/components/ro-ru/constants";
import { JointFailuresContext } from "@/components/ro-ru/feedback";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { RetryBanner } from "./RetryBanner";

type Retry = () => unknown;

const { bar } = kitStyleSheet.create({
  // It stays in sight, whichever of the parts is read.
  bar: { marginBottom: Spacing.regular, position: "sticky", top: Spacing.small, zIndex: 2 },
});

/**
 * Parts of a page often fail together: they need the same records, or the line is bad. Then this offers
 * one "Try again" for all of them.
 */
export const JointRetry = ({ children }: { children: ReactNode }) => {
  const [failures, setFailures] = useState<readonly Retry[]>([]);
  const isJoint = failures.length > 1;
  const report = useCallback((retry: Retry) => {
    setFailures((current) => [...current, retry]);
    return () => setFailures((current) => current.filter((each) => each !== retry));
  }, []);
  const retryAll = () => Promise.allSettled(failures.map((retry) => retry()));
  return (
    <JointFailuresContext value={useMemo(() => ({ isJoint, report }), [isJoint, report])}>
      {isJoint && (
        <div className={kitStyleSheet.css(bar)} role="alert">
          <RetryBanner message="Parts of this page could not be loaded." onRetry={retryAll} />
        </div>
      )}
      {children}
    </JointFailuresContext>
  );
};
