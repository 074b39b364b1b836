/*
 * Clicks the logo once for either answer of the mocked `isNative`. With true the click must be
 * cancelled and the page reloaded once, with false the link keeps its default and nothing reloads.
 */
import { createEvent, fireEvent, render, screen } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { WindowContext } from "@/hooks/useWindow";
import { isNative } from "@/mobile";
import { Logo } from "./Logo";

vi.mock("@/mobile", () => ({ isNative: vi.fn() }));

it.each([true, false])("reloads instead of leaving inside the phone app: %s", (isPhoneApp) => {
  const reload = vi.fn();
  // An own `location` hides the inherited one, so `reload` can be a spy.
  const page: Window = Object.create(window, { location: { value: { reload } } });
  vi.mocked(isNative).mockReturnValue(isPhoneApp);
  render(
    <WindowContext value={page}>
      <Logo />
    </WindowContext>,
  );

  const logo = screen.getByAltText("Graindel Zuvu");
  const click = createEvent.click(logo);
  fireEvent(logo, click);
  expect(click.defaultPrevented).toBe(isPhoneApp);
  expect(reload).toHaveBeenCalledTimes(isPhoneApp ? 1 : 0);
});
