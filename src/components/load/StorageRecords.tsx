import { type ReactNode, useEffect } from "react";
import type { Reading } from "@/collection/graphql/useReading";
import { primeStorage, readMissingStorage, storageCollections } from "@/collection/primeStorage";
import { Button } from "@/components/ro-ru/button";
import { LoadingFailure, LoadingWrapper } from "@/components/ro-ru/feedback";
import { WarningBanner } from "@/components/warning-banner";
import { useAsyncFn, useCollectionChanges, useConnectivityChange } from "@/hooks";

interface StorageRecordsProps {
  children: ReactNode;
  /** On a part of a page, in place of the failure that fills one. */
  drawFailure?: (readAgain: () => Promise<unknown>) => ReactNode;
  /** What the children can't do without besides: where loads came from, what a bushel weighs. */
  needs?: readonly Pick<Reading<unknown>, "hasFailed" | "isLoading" | "readAgain">[];
}

/**
 * Draws its children once bins, buyers and loads have been read: without one of them, the figures of
 * the others would be wrong. What was read before stays when it can't be read anew, and it says so.
 */
export const StorageRecords = ({ children, drawFailure, needs = [] }: StorageRecordsProps) => {
  const [{ loading: isRetrying }, retry] = useAsyncFn(readMissingStorage);
  const isOnline = useConnectivityChange(0);
  useEffect(() => {
    primeStorage();
    // What was missed is asked for when a page opens, and when the connection is back.
    if (isOnline) retry();
  }, [isOnline, retry]);
  useCollectionChanges(storageCollections);

  const failed = needs.filter(({ hasFailed }) => hasFailed);
  const isMissing = storageCollections.some(({ isUnread, length }) => isUnread && !length);
  if (failed.length || isMissing) {
    const readAgain = () =>
      Promise.all([readMissingStorage(), ...failed.map(({ readAgain }) => readAgain())]);
    if (drawFailure) return drawFailure(readAgain);
    return <LoadingFailure onRetry={readAgain} title="Your storage could not be loaded" />;
  }
  const isFirstRead = storageCollections.some(({ isUnread }) => isUnread === undefined);
  if (isFirstRead || needs.some(({ isLoading }) => isLoading)) return <LoadingWrapper />;

  const message = (
    <>
      Some of your storage records could not be loaded.{" "}
      <Button color="primary" link loading={isRetrying} onClick={retry}>
        Try again
      </Button>
    </>
  );
  return (
    <>
      {storageCollections.some(({ isUnread }) => isUnread) && (
        <div role="alert" style={{ marginBottom: "1rem" }}>
          <WarningBanner message={message} />
        </div>
      )}
      {children}
    </>
  );
};
