import { type ReactNode, useEffect } from "react";
import { primeStorage, readMissingStorage, storageCollections } from "@/collection/primeStorage";
import { Button } from "@/components/ro-ru/button";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { WarningBanner } from "@/components/warning-banner";
import { useAsyncFn, useCollectionChanges, useConnectivityChange } from "@/hooks";

interface StorageRecordsProps {
  children: ReactNode;
  /** The children wait for something else as well. */
  isLoading?: boolean;
}

/** Draws its children once bins, buyers and loads have been read. It says so when some are missing. */
export const StorageRecords = ({ children, isLoading }: StorageRecordsProps) => {
  const [{ loading: isRetrying }, retry] = useAsyncFn(readMissingStorage);
  const isOnline = useConnectivityChange();
  useEffect(() => {
    primeStorage();
    // What was missed is asked for when a page opens, and when the connection is back.
    if (isOnline) retry();
  }, [isOnline, retry]);
  useCollectionChanges(storageCollections);
  const isFirstRead = storageCollections.some(({ isUnread }) => isUnread === undefined);
  if (isFirstRead || isLoading) return <LoadingWrapper />;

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
