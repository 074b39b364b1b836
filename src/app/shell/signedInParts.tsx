/*
 * Wraps the navigation, the toolbar and the notifications so that their code is fetched only when
 * they are first drawn or when prefetchMenus asks for it. Both ways go through the same loaders,
 * and a module that was imported once is not fetched again.
 */
import { type ComponentType, lazy, type ReactNode, Suspense } from "react";
import { styleVars } from "@/components/ro-ru/screen";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { narrow } from "@/components/ro-ru/styles/mediaQueries";

// The sign-in screens do without them.
const load = {
  navigation: () => import("@/app/navigation"),
  toolbar: () => import("@/app/toolbar"),
  notifications: () => import("@/components/notifications"),
};

/** Loads them before they are drawn, beside the first page. */
export const prefetchMenus = (): void => {
  // allSettled never rejects, so a part that fails to load causes no unhandled rejection here and
  // does not disturb the others.
  void Promise.allSettled(Object.values(load).map((loadPart) => loadPart()));
};

const drawWhenLoaded = (
  loadPart: () => Promise<ComponentType>,
  placeholder: ReactNode = null,
): ComponentType => {
  // Created once per part, outside the component. Made while drawing, it would be a new type each
  // time, and React would mount the part afresh and lose its state.
  const Part = lazy(async () => ({ default: await loadPart() }));
  return () => (
    <Suspense fallback={placeholder}>
      <Part />
    </Suspense>
  );
};

const styles = kitStyleSheet.create({
  headerRoom: {
    [narrow]: { height: styleVars.phoneHeader_height },
    "@media print": { display: "none" },
  },
});

export const Navigation = drawWhenLoaded(
  async () => (await load.navigation()).Navigation,
  // Else a phone's page would jump when its header arrives.
  <div className={kitStyleSheet.css(styles.headerRoom)} />,
);
export const Toolbar = drawWhenLoaded(async () => (await load.toolbar()).Toolbar);
export const NotificationPopoverContainer = drawWhenLoaded(
  async () => (await load.notifications()).NotificationPopoverContainer,
);
