import { useState } from "react";
import { createChangeKey, nameForm } from "@/lib/ajax";
import type { Change } from "@/lib/saving";

const begin = (): { change: Change; patience: AbortController } => {
  const patience = new AbortController();
  const topic = createChangeKey();
  return { change: { headers: nameForm(topic), signal: patience.signal, topic }, patience };
};

/**
 * The one change that a form sends beside its record, such as a new group. All tries are known for one, and
 * what is tried again as it was is made once. Nothing is made once the user has given up. Records take
 * `useSaving`.
 */
export const useChange = () => {
  const [{ change, patience }, setCurrent] = useState(begin);
  const giveUp = () => {
    patience.abort();
    // What is edited in its place may be edited once more.
    setCurrent(begin());
  };
  return { change, giveUp };
};
