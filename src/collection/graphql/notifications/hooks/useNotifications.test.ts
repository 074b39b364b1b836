/*
 * Checks that alerts come back when the server refuses to dismiss them, be it one or all.
 */
import { openSignedInFarm } from "@test/openSignedInFarm";
import { act, renderHook, waitFor } from "@testing-library/react";
import { expect, it } from "vitest";
import { notificationsClient } from "@/collection/graphql/clients";
import { useNotifications } from "./useNotifications";

it.each(["dismissNotification", "dismissAllNotifications"] as const)(
  "shows alerts again that the server has not dismissed: %s",
  async (dismiss) => {
    const farm = await openSignedInFarm();
    const { result, unmount } = renderHook(useNotifications);
    const count = () => result.current.data.notifications?.length ?? 0;
    // With two or more alerts, dismissing one differs from dismissing all.
    await waitFor(() => expect(count()).toBeGreaterThan(1));
    const before = count();
    farm.refuse(dismiss);
    const first = result.current.data.notifications?.[0]?.id ?? "";
    act(() => result.current[dismiss](first));
    const asked = () => farm.requests.slice(-2).map(({ operation }) => operation);
    // Waits for the refetch first, since the count alone could still be the one from before the
    // dismissal.
    await waitFor(() => expect(asked()).toEqual([dismiss, "getUserNotifications"]));
    await waitFor(() => expect(count()).toBe(before));
    unmount();
    // The client is shared, so the next case would otherwise start with these cached alerts.
    await notificationsClient.clearStore();
  },
);
