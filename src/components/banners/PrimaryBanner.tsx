/*
 * Draws the first candidate directly if it can't be closed, and otherwise hands the whole list to
 * a component that loads on demand.
 */
import { lazy, Suspense } from "react";
import { ErrorBoundary } from "@/components/ro-ru/feedback";
import { BannerStrip } from "./BannerStrip";
import { useBannerCandidates } from "./useBannerCandidates";

const DismissibleBanner = lazy(async () => {
  const { DismissibleBanner } = await import("./DismissibleBanner");
  return { default: DismissibleBanner };
});

const ChosenBanner = () => {
  const candidates = useBannerCandidates();
  const [first] = candidates;
  if (!first) return null;
  // Without a dismissKey nothing stored matters, so neither the settings nor the lazy component
  // are waited for.
  if (!first.dismissKey) return <BannerStrip banner={first} />;
  return (
    <Suspense fallback={null}>
      <DismissibleBanner candidates={candidates} />
    </Suspense>
  );
};

/** The one notice on top of every screen, if there is any. */
export const PrimaryBanner = () => (
  <ErrorBoundary fallback={null}>
    <ChosenBanner />
  </ErrorBoundary>
);
