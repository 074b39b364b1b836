/*
 * Draws the banner, menus, page, toasts and alerts, and decides from the state of the session
 * which of them are present. Being logged in brings the menus and alerts, syncing swaps the page
 * for a placeholder, and an invalidated session swaps the toasts for the closing dialog. The menus
 * do not depend on syncing, so they already stand while the page waits.
 */
import { type ReactNode, useEffect } from "react";
import { ContentContainer } from "@/app/content";
import {
  useAnalyticsSetup,
  useDocumentTitle,
  useMobileListeners,
  useSentrySetup,
} from "@/app/hooks";
import { Navigation } from "@/app/navigation";
import { Toolbar } from "@/app/toolbar";
import { loadFieldsIndexQueries } from "@/collection/graphql/prefetch";
import { PrimaryBanner } from "@/components/banners";
import { NotificationPopoverContainer } from "@/components/notifications";
import { ErrorBoundary, LoadingPlaceholder } from "@/components/ro-ru/feedback";
import { HeaderToolbarContext } from "@/components/ro-ru/header";
import { ToastHost } from "@/components/ro-ru/toast";
import { useAuth } from "@/context/auth";
import { useViewType } from "@/hooks";
import { EventChannel } from "@/lib/channel";
import { whenIdle } from "@/lib/whenIdle";
import { LoggedOutModal } from "./LoggedOutModal";
import { UnreadFarm } from "./UnreadFarm";
import { useIsSyncing } from "./useIsSyncing";

/** What stands around every page. The modules wait for its "ready". */
export const Shell = ({ children }: { children?: ReactNode }) => {
  const { hasInvalidated, isLoggedIn, isLoggingOut } = useAuth();
  const isSyncing = useIsSyncing();
  // Decides who shows the toolbar. The context hands it to page headers on a desktop and null
  // otherwise, so that it is not drawn twice.
  const isDesktop = useViewType() === "desktop";
  useDocumentTitle();
  useAnalyticsSetup();
  useSentrySetup();
  useMobileListeners();

  // Runs when either value changes, so it starts after the login and the farm's first load are
  // both done. Visitors never cause these queries.
  useEffect(() => {
    // The screen's own questions come first.
    if (isLoggedIn && !isSyncing) void whenIdle().then(loadFieldsIndexQueries);
  }, [isLoggedIn, isSyncing]);

  // Fires each time the waiting ends, not on every drawing: a logout sets isSyncing again, so its
  // end fires once more.
  useEffect(() => {
    if (!isSyncing) EventChannel.getChannel("app").fire("ready");
  }, [isSyncing]);

  // A logout counts as syncing too, so the one placeholder needs a text for each case.
  const loadingText = isLoggingOut
    ? "Logging out of Graindel Zuvu…"
    : "Fetching data. Please wait…";

  return (
    // On phones the navigation's own header holds the toolbar.
    <HeaderToolbarContext value={isDesktop ? Toolbar : null}>
      <PrimaryBanner />
      <div id="appContent">
        {isLoggedIn && <Navigation />}
        <ContentContainer notice={isLoggedIn && <UnreadFarm />}>
          {isSyncing ? <LoadingPlaceholder text={loadingText} /> : children}
        </ContentContainer>
        {/* A notice of the refused change would hide that the session has ended. */}
        {!hasInvalidated && <ToastHost />}
        {isLoggedIn && (
          // The program does without pop-ups when they fail.
          <ErrorBoundary fallback={null}>
            <NotificationPopoverContainer />
          </ErrorBoundary>
        )}
        {hasInvalidated && <LoggedOutModal />}
      </div>
    </HeaderToolbarContext>
  );
};
