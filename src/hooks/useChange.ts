import { useMemo, useState } from "react";
import { createChangeKey } from "@/lib/ajax";
import type { Change } from "@/lib/saving";

/**
 * The one change that a form sends beside its record, such as a new group. All tries are known for one,
 * and none is made once the user has given up. Records take `useSaving`.
 */
export const useChange = () => {
  const [topic] = useState(createChangeKey);
  const [patience, setPatience] = useState(() => new AbortController());
  const change = useMemo(
    (): Change => ({ headers: {}, signal: patience.signal, topic }),
    [patience, topic],
  );
  const giveUp = () => {
    patience.abort();
    // What is edited in its place may be edited once more.
    setPatience(new AbortController());
  };
  return { change, giveUp };
};
