import { useEffect, useRef } from "react";
import { useAuth } from "@/context/auth";
import { isNative, mobileNotificationLogIn, requestNotificationPermission } from "@/mobile";

const logFailure = (error: unknown) => console.warn("No push notifications:", error);

/** Inside the phone app, signs the person in to push notifications and asks to allow them. */
export const useMobileListeners = (): void => {
  const { currentUser, isLoggedIn } = useAuth();
  const isRunning = useRef(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each sign-in, not for each change of the person's record
  useEffect(() => {
    if (!isLoggedIn || !currentUser || !isNative() || isRunning.current) return;
    isRunning.current = true;
    mobileNotificationLogIn(currentUser)
      .then(requestNotificationPermission)
      .catch(logFailure)
      .finally(() => {
        isRunning.current = false;
      });
  }, [isLoggedIn]);
};
