import { type ComponentType, createElement } from "react";
import { EventChannel } from "@/lib/channel";
import { page } from "@/lib/metrics";
import type { View } from "@/model/base";
import { LegacyViewHost } from "./LegacyViewHost";
import { renderPage } from "./renderPage";

/** A screen may carry its own names; else it is given them. */
type Screen<Props> = ComponentType<Props> & { screenName?: string; title?: string };
type LegacyScreen = View & { title?: string };

interface ScreenNames {
  /** What analytics call the screen, and the browser's tab if it has no title of its own. */
  screenName?: string;
  /** Displayed again with the same key, the screen stays and gets the new properties. */
  key?: string;
}

/** They may be left out where the screen needs none. */
type ScreenProps<Props> =
  Partial<Props> extends Props ? [props?: Props & ScreenNames] : [props: Props & ScreenNames];

let displays = 0;
/** Grows with every display, so that each mounts its screen anew unless it has a key of its own. */
const nextKey = () => {
  displays += 1;
  return displays;
};

/** The document's title; the product's name alone for an empty one. */
export const setTitle = (title?: string): void => {
  EventChannel.getChannel("documentTitle").fire("update", title);
};

/** Shows a view of the older layer that has drawn itself. */
export const displayLegacyView = <Shown extends LegacyScreen>(
  view: Shown,
  { screenName }: ScreenNames = {},
): Shown => {
  if (screenName) page(screenName);
  const title = view.title ?? screenName;
  if (title !== undefined) setTitle(title);
  renderPage(createElement(LegacyViewHost, { view, key: nextKey() }));
  return view;
};

/** Shows a screen inside the app shell. */
export function display<Props extends object>(
  screen: Screen<Props>,
  ...props: ScreenProps<Props>
): Screen<Props>;
export function display<Shown extends LegacyScreen>(view: Shown, props?: ScreenNames): Shown;
export function display(screen: Screen<object> | LegacyScreen, props?: ScreenNames) {
  if ("el" in screen) return displayLegacyView(screen, props);
  const screenName = screen.screenName ?? props?.screenName;
  if (screenName) page(screenName);
  setTitle(screen.title ?? screenName ?? "");
  renderPage(createElement(screen, { key: nextKey(), ...props }));
  return screen;
}
