import { type MouseEvent, useMemo } from "react";
import { useWindow } from "@/hooks/useWindow";
import { History } from "@/lib/history";
import { browserOpenUrl, isNative } from "@/mobile";

export interface LinkClickOptions<Target extends Element = Element> {
  href?: string;
  onClick?: (event: MouseEvent<Target>) => void;
  /** Route navigation replaces the current history entry. */
  replace?: boolean;
  /** A fragment of the application, as "fields". */
  route?: string;
  target?: string;
  /** Route navigation runs the route's screen, not only the address. */
  trigger?: boolean;
}

const isOutside = (href: string, baseURI: string): boolean => {
  try {
    return new URL(href, baseURI).origin !== new URL(baseURI).origin;
  } catch {
    // Left to the element, as in a browser.
    return false;
  }
};

/** What a click on a link-like control does: navigate, open the phone's browser, or its default. */
export const useLinkClick = <Target extends Element = Element>({
  href,
  onClick,
  replace = false,
  route,
  target,
  trigger = true,
}: LinkClickOptions<Target>) => {
  const { baseURI } = useWindow().document;
  const opensPhoneBrowser = useMemo(
    () => Boolean(href && isNative() && (target || (!route && isOutside(href, baseURI)))),
    [href, route, target, baseURI],
  );

  const handleClick = (event: MouseEvent<Target>) => {
    if (route) {
      event.preventDefault();
      History.navigate(route, { replace, trigger });
      onClick?.(event);
      return;
    }
    if (href && opensPhoneBrowser) {
      event.preventDefault();
      browserOpenUrl(href);
      return;
    }
    onClick?.(event);
  };

  return { onClick: handleClick };
};
