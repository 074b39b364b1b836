/*
 * Checks what a click on a Link or Button does with routes and addresses, in a browser and inside
 * the phone app. The phone's functions are mocked and History.navigate is a spy, so the tests see
 * what was asked for without leaving the page.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { beforeEach, describe, expect, it, vi } from "vitest";
import { Button } from "@/components/ro-ru/button";
import { History } from "@/lib/history";
import * as mobile from "@/mobile";
import { Link } from "./Link";

vi.mock("@/mobile", () => ({ isNative: vi.fn(), browserOpenUrl: vi.fn() }));

const outside = "https://www.example.com/help";

describe("a click on a link", () => {
  const navigate = vi.spyOn(History, "navigate").mockReturnValue(true);
  const onClick = vi.fn();
  beforeEach(() => {
    vi.mocked(mobile.isNative).mockReturnValue(false);
    vi.mocked(mobile.browserOpenUrl).mockReset();
    // Cleared, not reset: the spy has to keep returning true.
    navigate.mockClear();
    // Reset, because the route test gives it an implementation that expects a navigation.
    onClick.mockReset();
  });

  /** Whether the click's default action was left alone. */
  const click = () => {
    let isLeftAlone = false;
    const endOfWay = (event: Event) => {
      isLeftAlone = !event.defaultPrevented;
      // The test's page follows no link.
      event.preventDefault();
    };
    // A click bubbles to window last, after React's handlers, so defaultPrevented is final there.
    window.addEventListener("click", endOfWay, { once: true });
    fireEvent.click(screen.getByText("go"));
    return isLeftAlone;
  };

  it.each([true, false])("goes to a route, inside the phone app: %s", (isNative) => {
    vi.mocked(mobile.isNative).mockReturnValue(isNative);
    // Runs during the click, and so checks that the navigation comes before the caller's onClick.
    onClick.mockImplementation(() => expect(navigate).toHaveBeenCalled());
    // The outside address is given as well, to show that the route wins over it.
    render(
      <Link route="fields" href={outside} replace onClick={onClick}>
        go
      </Link>,
    );
    expect(click()).toBe(false);
    expect(navigate).toHaveBeenCalledWith("fields", { replace: true, trigger: true });
    expect(onClick).toHaveBeenCalledOnce();
    expect(mobile.browserOpenUrl).not.toHaveBeenCalled();
  });

  it("runs a route's screen from a button only when told to", () => {
    render(<Button route="fields">go</Button>);
    click();
    // Link would send trigger as true here; Button's default is false.
    expect(navigate).toHaveBeenCalledWith("fields", { replace: false, trigger: false });
  });

  it.each([
    { isNative: false, href: outside, opensPhoneBrowser: false },
    { isNative: false, href: outside, target: "_blank", opensPhoneBrowser: false },
    { isNative: true, href: "/#activity", opensPhoneBrowser: false },
    { isNative: true, href: "/#activity", target: "_blank", opensPhoneBrowser: true },
    { isNative: true, href: outside, opensPhoneBrowser: true },
    { isNative: true, href: "https://", opensPhoneBrowser: false },
    { isNative: true, href: undefined, opensPhoneBrowser: false },
  ])("opens $href $target in the phone's browser or not: $opensPhoneBrowser", (given) => {
    const { href, isNative, opensPhoneBrowser, target } = given;
    vi.mocked(mobile.isNative).mockReturnValue(isNative);
    render(
      <Link href={href} target={target} onClick={onClick}>
        go
      </Link>,
    );
    expect(click()).toBe(!opensPhoneBrowser);
    expect(onClick).toHaveBeenCalledTimes(opensPhoneBrowser ? 0 : 1);
    expect(vi.mocked(mobile.browserOpenUrl).mock.calls).toEqual(opensPhoneBrowser ? [[href]] : []);
  });
});
