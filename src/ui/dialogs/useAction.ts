import { useEffect, useRef, useState } from "react";
import { followWarnings, notify } from "@/lib/channel";
import { runUntilCancelled } from "@/lib/saving";

type State = "failed" | "ready" | "running";

/**
 * Runs what a question is about. The warnings of a failed try go when a later one succeeds, and with
 * the question. A failure that nobody else tells of is told here, also after the question has gone.
 */
export const useAction = (action: () => Promise<unknown>, onDone: () => void) => {
  const [patience] = useState(() => new AbortController());
  const [state, setState] = useState<State>("ready");
  const [isTold, setTold] = useState(false);
  const isOpen = useRef(false);
  const { current: failures } = useRef<(() => void)[]>([]);

  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      for (const takeBack of failures.splice(0)) takeBack();
    };
  }, [failures]);

  const run = async () => {
    setState("running");
    setTold(false);
    const warnings = followWarnings(() => setTold(true));
    try {
      await runUntilCancelled(patience.signal, action);
    } catch {
      if (patience.signal.aborted) return;
      setState("failed");
      if (isOpen.current) failures.push(warnings.release());
      else if (!warnings.hasAny()) notify("Your last change could not be made.");
      return;
    } finally {
      warnings.stop();
    }
    onDone();
  };

  return {
    isRunning: state === "running",
    /** Nobody else has said that it failed. */
    isUntold: state === "failed" && !isTold,
    run,
    /** What is on its way shall not be done any more. */
    giveUp: () => patience.abort(),
  };
};
