import { useEffect } from "react";

/** Lets the browser ask before it closes or reloads the page, which also cuts off a running save. */
export const useUnloadWarning = (isNeeded: boolean) =>
  useEffect(() => {
    if (!isNeeded) return;
    const warn = (event: BeforeUnloadEvent) => event.preventDefault();
    window.addEventListener("beforeunload", warn);
    return () => window.removeEventListener("beforeunload", warn);
  }, [isNeeded]);
