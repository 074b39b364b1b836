import { useEffect, useMemo, useRef } from "react";
import { notify } from "@/lib/channel";

/**
 * Tells of a failure, until the next try begins or the component goes. Both functions stay the same.
 * What fails after the component has gone is told all the same.
 */
export const useWarning = () => {
  const takeNoticeBack = useRef(() => {});
  useEffect(() => () => takeNoticeBack.current(), []);
  return useMemo(() => {
    const takeBack = () => {
      takeNoticeBack.current();
      takeNoticeBack.current = () => {};
    };
    const warn = (message: string) => {
      takeBack();
      takeNoticeBack.current = notify(message);
    };
    return { takeBack, warn };
  }, []);
};
