import { useEffect, useEffectEvent } from "react";
import { notify } from "@/lib/channel";
import { History } from "@/lib/history";

interface DepartureProps {
  /** Takes the place of this page in the browser's history. */
  isReplaced?: boolean;
  notice?: string;
  to: string;
}

/** Leads away from a page that there is not. */
export const Departure = ({ isReplaced = false, notice, to }: DepartureProps) => {
  const depart = useEffectEvent(() => {
    if (notice) notify(notice);
    History.navigate(to, { replace: isReplaced, trigger: true });
  });
  useEffect(() => depart(), []);
  return null;
};
