import { useEffect, useEffectEvent } from "react";
import { notify } from "@/lib/channel";
import { History } from "@/lib/history";

interface RedirectProps {
  /** Tells why. */
  notice?: string;
  /** "Back" leads past this page, unless this is false. */
  replace?: boolean;
  to: string;
}

/** Stands in for a page that there is not, and leads to another one. */
export const Redirect = ({ notice, replace = true, to }: RedirectProps) => {
  const leave = useEffectEvent(() => {
    if (notice) notify(notice);
    History.navigate(to, { replace, trigger: true });
  });
  useEffect(() => leave(), []);
  return null;
};
