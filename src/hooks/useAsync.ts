import { type DependencyList, useEffect } from "react";
import { type AsyncState, useAsyncFn } from "./useAsyncFn";

/** Runs the operation once the component is drawn, and again whenever a dependency changes. */
export const useAsync = <Value>(
  fn: () => Promise<Value>,
  deps?: DependencyList,
): AsyncState<Value> => {
  const [state, run] = useAsyncFn(fn, deps, { loading: true });
  useEffect(() => {
    run();
  }, [run]);
  return state;
};
