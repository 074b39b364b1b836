import { type DependencyList, useCallback, useEffect, useRef, useState } from "react";

export interface AsyncState<Value> {
  loading: boolean;
  /** The result of the last success. */
  value?: Value;
  /** The reason of the last failure; a later success leaves it. */
  error?: unknown;
}

/**
 * An operation that the component starts, and how it goes. Of overlapping runs only the latest may
 * set the value. The returned promise never rejects: a failure is its answer.
 */
export const useAsyncFn = <Args extends unknown[], Value>(
  fn: (...args: Args) => Promise<Value>,
  deps: DependencyList = [],
  initialState: AsyncState<Value> = { loading: false },
): [AsyncState<Value>, (...args: Args) => Promise<unknown>] => {
  const [state, setState] = useState(initialState);
  const latestCall = useRef(0);
  const isMounted = useRef(false);

  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  const run = (...args: Args) => {
    const settle = (outcome: Partial<AsyncState<Value>>) =>
      isMounted.current && setState((current) => ({ ...current, ...outcome, loading: false }));
    latestCall.current += 1;
    const call = latestCall.current;
    setState((current) => (current.loading ? current : { ...current, loading: true }));
    return fn(...args).then(
      (value) => {
        if (call === latestCall.current) settle({ value });
        return value;
      },
      (error: unknown) => {
        settle({ error });
        return error;
      },
    );
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller says when a new one is due
  return [state, useCallback(run, deps)];
};
