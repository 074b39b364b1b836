import { useReducer } from "react";

/** A record whose setter takes the changed values only. */
export const useMergedState = <Values extends object>(initial: Values) =>
  useReducer(
    (values: Values, changes: Partial<Values>): Values => ({ ...values, ...changes }),
    initial,
  );
