/*
 * Puts a "Try again" link behind a message, and shows it as loading while the retry's promise is
 * pending.
 */
import { Button } from "@/components/ro-ru/button";
import { useAsyncFn } from "@/hooks/useAsyncFn";
import { WarningBanner } from "./WarningBanner";

interface RetryBannerProps {
  message: string;
  onRetry: () => Promise<unknown>;
}

/** Says that something could not be loaded, and offers another try. */
export const RetryBanner = ({ message, onRetry }: RetryBannerProps) => {
  // Depends on the callback, so a press runs the latest one and not that of an earlier render.
  const [{ loading }, retry] = useAsyncFn(onRetry, [onRetry]);
  return (
    <WarningBanner
      message={
        <>
          {message}{" "}
          <Button color="primary" link loading={loading} onClick={retry}>
            Try again
          </Button>
        </>
      }
    />
  );
};
