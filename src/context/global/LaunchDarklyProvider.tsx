/*
 * Waits for the session before it chooses whose flags to open, so a signed-in person isn't first
 * treated as a visitor.
 */
import type { ReactNode } from "react";
import { LoadingPlaceholder } from "@/components/ro-ru/feedback";
import { useAuth } from "@/context/auth";
import { FlagClientContext, openFlagClient } from "@/lib/flags";
import { getFlagUser } from "./getFlagUser";
import { LaunchDarklyFlagLoader } from "./LaunchDarklyFlagLoader";

/** Gives its children the release flags of the signed-in person, or of a visitor. */
export const LaunchDarklyProvider = ({ children }: { children: ReactNode }) => {
  const { currentUser, loading } = useAuth();
  if (loading) return <LoadingPlaceholder />;

  // The flag user is built anew on each render: equal for the same person, but not the same
  // object.
  const client = openFlagClient(getFlagUser(currentUser));
  return (
    <FlagClientContext value={client}>
      <LaunchDarklyFlagLoader client={client}>{children}</LaunchDarklyFlagLoader>
    </FlagClientContext>
  );
};
