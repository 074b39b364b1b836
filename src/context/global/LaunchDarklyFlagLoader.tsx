import { type ReactNode, useSyncExternalStore } from "react";
import { LoadingPlaceholder } from "@/components/ro-ru/feedback";
import type { FlagClient } from "@/lib/flags";

interface LaunchDarklyFlagLoaderProps {
  client: FlagClient;
  children: ReactNode;
}

/** Holds its children back until the flags are known, or known to stay away. */
export const LaunchDarklyFlagLoader = ({ client, children }: LaunchDarklyFlagLoaderProps) => {
  const status = useSyncExternalStore(client.onChange, client.getStatus);
  return status === "pending" ? <LoadingPlaceholder /> : children;
};
