/*
 * Renders the page frame with the phone app's update module replaced, to check that the notice
 * about an outdated app isn't repeated after a fresh mount.
 */
import { render } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { ContentContainer } from ".";

/**
 * Hoisted, since the mock factory below is moved above the imports and reads it; the test changes
 * the flag between renders.
 */
const update = vi.hoisted(() => ({ appIsDeprecated: false, showAppDeprecated: vi.fn() }));
vi.mock("@/mobile/forced-update", () => ({
  showAppDeprecated: update.showAppDeprecated,
  useMobileForcedAppUpdate: () => ({ state: { appIsDeprecated: update.appIsDeprecated } }),
}));

it("tells once in the life of the page that the phone app is outdated", () => {
  const { rerender, unmount } = render(<ContentContainer>Fields</ContentContainer>);
  expect(update.showAppDeprecated).not.toHaveBeenCalled();

  update.appIsDeprecated = true;
  rerender(<ContentContainer>Map</ContentContainer>);
  unmount();
  render(<ContentContainer>Fields</ContentContainer>);
  expect(update.showAppDeprecated).toHaveBeenCalledOnce();
});
