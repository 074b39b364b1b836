/*
 * Keeps a true-or-false state and returns it with the functions that change it.
 */
import { useMemo, useState } from "react";

interface Switch {
  on: () => void;
  off: () => void;
  toggle: () => void;
}

/** A switch and its controls. */
export const useBoolean = (initialState: unknown = false): [value: boolean, controls: Switch] => {
  const [value, setValue] = useState(Boolean(initialState));
  // The pair stays the same object between changes, so it can be a dependency.
  return useMemo(
    () => [
      value,
      {
        on: () => setValue(true),
        off: () => setValue(false),
        toggle: () => setValue((current) => !current),
      },
    ],
    [value],
  );
};
