import { Browser } from "leaflet";
import { useEffect, useState } from "react";

/**
 * Whether the user's position can be shown. Phones ask for the permission when it is needed; on other
 * devices it must have been given.
 */
export const useCanLocate = (): boolean => {
  const [canLocate, setCanLocate] = useState(Browser.mobile);

  useEffect(() => {
    if (Browser.mobile || !navigator.permissions) return;
    const watch = new AbortController();
    const follow = async () => {
      const permission = await navigator.permissions.query({ name: "geolocation" });
      if (watch.signal.aborted) return;
      const apply = () => setCanLocate(permission.state === "granted");
      permission.addEventListener("change", apply, { signal: watch.signal });
      apply();
    };
    follow().catch((error) => console.error("Unable to query geolocation permission", error));
    return () => watch.abort();
  }, []);

  return canLocate;
};
