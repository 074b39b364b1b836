import { debounce } from "lodash-es";
import { useEffect, useRef, useState } from "react";

/** Passes on the last text of a burst, `delay` ms after it. The wait outlives redraws. */
export const useDebouncedReport = (report: ((text: string) => void) | undefined, delay: number) => {
  const latestReport = useRef(report);
  useEffect(() => {
    latestReport.current = report;
  }, [report]);

  const [debounced] = useState(() =>
    debounce((text: string) => latestReport.current?.(text), delay),
  );
  useEffect(() => () => debounced.cancel(), [debounced]);
  return debounced;
};
