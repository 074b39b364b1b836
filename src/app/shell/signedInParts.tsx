import { type ComponentType, lazy, Suspense } from "react";

/** Loads when it is first drawn, and is missed by nothing else until then. */
const loadWhenDrawn = (load: () => Promise<ComponentType>): ComponentType => {
  const Part = lazy(async () => ({ default: await load() }));
  return () => (
    <Suspense fallback={null}>
      <Part />
    </Suspense>
  );
};

// What the sign-in screens do without.
export const Navigation = loadWhenDrawn(async () => (await import("@/app/navigation")).Navigation);
export const Toolbar = loadWhenDrawn(async () => (await import("@/app/toolbar")).Toolbar);
export const NotificationPopoverContainer = loadWhenDrawn(
  async () => (await import("@/components/notifications")).NotificationPopoverContainer,
);
