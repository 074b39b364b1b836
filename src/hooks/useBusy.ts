import { useCallback, useState } from "react";

type Run = <Value>(work: () => Promise<Value>) => Promise<Value>;

/** Whether any work is under way that was started through `run`, however much runs side by side. */
export const useBusy = (): [isBusy: boolean, run: Run] => {
  const [count, setCount] = useState(0);
  const run = useCallback<Run>(async (work) => {
    setCount((current) => current + 1);
    try {
      return await work();
    } finally {
      setCount((current) => current - 1);
    }
  }, []);
  return [count > 0, run];
};
