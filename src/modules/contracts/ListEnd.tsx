import { useEffect, useEffectEvent } from "react";
import { LoadingFailure, LoadingWrapper } from "@/components/ro-ru/feedback";
import { useAsyncFn, useIsInView } from "@/hooks";

/** Asks for more contracts before somebody has reached the last one. */
const AHEAD = "1000px";

/** Stands below the contracts while there are more. Each further page needs a new one. */
export const ListEnd = ({ fetchNextPage }: { fetchNextPage: () => Promise<void> }) => {
  const [ref, isNear] = useIsInView(AHEAD);
  const [{ error }, fetchMore] = useAsyncFn(fetchNextPage, [fetchNextPage]);
  const fetchWhenNear = useEffectEvent(() => {
    if (isNear) fetchMore();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each time that it comes near
  useEffect(() => fetchWhenNear(), [isNear]);
  return (
    <div ref={ref}>
      {error ? (
        <LoadingFailure onRetry={fetchNextPage} title="More contracts could not be loaded" />
      ) : (
        <LoadingWrapper />
      )}
    </div>
  );
};
