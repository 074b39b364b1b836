import { useEffect, useRef, useState } from "react";
import { followWarnings, notify } from "@/lib/channel";
import { describeFailure, runUntilCancelled } from "@/lib/saving";

/**
 * Runs what a question is about. The warnings of a failed try go when a later one succeeds, and with
 * the question. A failure that nobody else tells of is told here, also after the question has gone.
 */
export const useAction = (action: () => Promise<unknown>, onDone: () => void) => {
  const [patience] = useState(() => new AbortController());
  const [isRunning, setRunning] = useState(false);
  const [failure, setFailure] = useState("");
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
    setRunning(true);
    setFailure("");
    setTold(false);
    const warnings = followWarnings(() => setTold(true));
    try {
      await runUntilCancelled(patience.signal, action);
    } catch (error) {
      if (patience.signal.aborted) return;
      setRunning(false);
      setFailure(describeFailure(error, "This could not be done. Please try again."));
      if (isOpen.current) failures.push(warnings.release());
      else if (!warnings.hasAny())
        notify(describeFailure(error, "Your last change could not be made."));
      return;
    } finally {
      warnings.stop();
    }
    onDone();
  };

  return {
    isRunning,
    /** Says why it has failed, if nobody else does. */
    failure: isTold ? "" : failure,
    run,
    /** What is on its way shall not be done any more. */
    giveUp: () => patience.abort(),
  };
};
