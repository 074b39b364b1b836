/*
 * Watches a deletion that its caller has already started, and draws a loading dialog until the
 * promise settles. After that a full-screen last page tells of success or failure, worded for one
 * account or for all. The state leaves "running" when the promise settles, and the guards against
 * leaving are tied to that same state.
 */
import { type ReactNode, useEffect, useState } from "react";
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { SupportSentence } from "@/components/ro-ru/contact";
import { Fullscreen } from "@/components/ro-ru/fullscreen";
import { LoadingDialog } from "@/components/ro-ru/modal";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useLeaveGuard, useUnloadWarning } from "@/hooks/useLeaveGuard";

const { message } = kitStyleSheet.create({
  message: {
    alignItems: "center",
    display: "flex",
    flexDirection: "column",
    gap: Spacing.large,
    justifyContent: "center",
    minHeight: "100%",
    textAlign: "center",
  },
});

const LastPage = ({ children }: { children: ReactNode }) => (
  <Fullscreen>
    <main className={kitStyleSheet.css(message)}>
      <img alt="" height={200} src="/images/layout/icon.svg" />
      {children}
    </main>
  </Fullscreen>
);

const AccountDeactivationConfirmation = ({ isAdmin }: { isAdmin: boolean }) => (
  <LastPage>
    <h1>{isAdmin ? "All accounts have been deleted." : "Your account has been deleted."}</h1>
  </LastPage>
);

/**
 * The button loads the start page anew instead of changing the route, so nothing that the app held
 * in memory outlives the failed deletion.
 */
const AccountDeactivationFailure = ({ isAdmin }: { isAdmin: boolean }) => (
  <LastPage>
    <h1>{isAdmin ? "Not all accounts could be deleted." : "Your account could not be deleted."}</h1>
    <p>You have been signed out. Please sign in again to see what is left, and try once more.</p>
    <Button color="primary" onClick={() => window.location.assign("/")}>
      Sign in
    </Button>
    <p>
      <SupportSentence />
    </p>
  </LastPage>
);

/**
 * Makes its rejected promise only when called. One made while the module loads would count as an
 * unhandled rejection.
 */
const stay = () => Promise.reject();

interface AccountDeactivationProps {
  /** Rejects when an account is left. */
  deletion: Promise<void>;
  isAdmin: boolean;
}

/** Stands in place of the page from the moment on in which its user's account is deleted. */
export const AccountDeactivation = ({ deletion, isAdmin }: AccountDeactivationProps) => {
  const [state, setState] = useState<"deleted" | "failed" | "running">("running");
  const isRunning = state === "running";
  // Both guards get false once the deletion has settled. Otherwise they would still be on when the
  // failure page sends the user to sign in.
  useUnloadWarning(isRunning);
  useLeaveGuard(isRunning, stay);

  // Both outcomes are handled in one `then`, so a rejection becomes the "failed" state and is not
  // left unhandled. The caller must pass the same promise at each render, as another one would be
  // subscribed to as well.
  useEffect(() => {
    deletion.then(
      () => setState("deleted"),
      () => setState("failed"),
    );
  }, [deletion]);

  if (isRunning) return <LoadingDialog dialogMessage="Processing request" />;
  if (state === "failed") return <AccountDeactivationFailure isAdmin={isAdmin} />;
  return <AccountDeactivationConfirmation isAdmin={isAdmin} />;
};
