import { useState } from "react";
import { createChangeKey } from "@/lib/ajax";
import type { Change } from "@/lib/saving";

/**
 * The one change that a form sends beside its record, such as a new group. All tries are known for one,
 * and none is made once the user has given up. Records take `useSaving`.
 */
export const useChange = () => {
  const [patience] = useState(() => new AbortController());
  const [change] = useState(
    (): Change => ({ headers: {}, signal: patience.signal, topic: createChangeKey() }),
  );
  return { change, giveUp: () => patience.abort() };
};
