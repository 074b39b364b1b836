import { type ComponentType, lazy, Suspense } from "react";

// The sign-in screens do without them.
const load = {
  navigation: () => import("@/app/navigation"),
  toolbar: () => import("@/app/toolbar"),
  notifications: () => import("@/components/notifications"),
};

/** Loads them before they are drawn, beside the first page. */
export const prefetchMenus = (): void => {
  void Promise.allSettled(Object.values(load).map((loadPart) => loadPart()));
};

const drawWhenLoaded = (loadPart: () => Promise<ComponentType>): ComponentType => {
  const Part = lazy(async () => ({ default: await loadPart() }));
  return () => (
    <Suspense fallback={null}>
      <Part />
    </Suspense>
  );
};

export const Navigation = drawWhenLoaded(async () => (await load.navigation()).Navigation);
export const Toolbar = drawWhenLoaded(async () => (await load.toolbar()).Toolbar);
export const NotificationPopoverContainer = drawWhenLoaded(
  async () => (await load.notifications()).NotificationPopoverContainer,
);
