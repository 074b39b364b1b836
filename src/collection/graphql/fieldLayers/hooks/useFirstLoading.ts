import { useState } from "react";

/** True until something was loaded for the first time: later waits leave what is shown. */
export const useFirstLoading = (loading: boolean, skip = false): boolean => {
  const [wasLoaded, setWasLoaded] = useState(false);
  if (!loading && !skip && !wasLoaded) setWasLoaded(true);
  return loading && !wasLoaded;
};
