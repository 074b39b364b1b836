import { translateUrl } from "./translateUrl";

type ReplaceState = (state: object, title: string, url: string) => void;

/** Gives an old path address, as "/app/invite", its fragment form, without loading anything. */
export const optionallyReplaceState = (url: string, replaceState: ReplaceState): void => {
  const address = new URL(url);
  if (!address.pathname.startsWith("/app/")) return;
  const { pathname, search } = translateUrl(address);
  replaceState({}, "", `/#${pathname.slice(1)}${search}`);
};
