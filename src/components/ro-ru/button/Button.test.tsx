/*
 * Tests the button's colours straight from the style functions, and its element, attributes and
 * name through the rendered page. Elements are mostly found by role, so the tests also hold what a
 * screen reader is told.
 */
import { render, screen } from "@testing-library/react";
import { describe, expect, it } from "vitest";
import { Button } from "./Button";
import { COLOR, getButtonColor, getSpinnerColor } from "./buttonStyles";

describe("Button", () => {
  // Each row gives the colour's name, the background when hovered, the background when pressed,
  // and the text of the hollow look when hovered.
  it.each([
    ["default", "hsl(180, 9.1%, 100%)", "hsl(180, 9.1%, 93%)", "hsl(220, 9.8%, 28.5%)"],
    ["primary", "hsl(210, 76%, 51.5%)", "hsl(210, 76%, 46.6%)", "hsl(210, 76%, 46.6%)"],
    ["secondary", "hsl(0, 0%, 100%)", "hsl(0, 0%, 95%)", "hsl(220, 9.8%, 28.5%)"],
    ["danger", "hsl(11.1, 65.7%, 62.4%)", "hsl(11.1, 65.7%, 56.4%)", "hsl(11.1, 72.9%, 56.4%)"],
    ["white", "hsl(0, 0%, 100%)", "hsl(0, 0%, 95%)", "hsl(0, 0%, 95%)"],
  ] as const)("lightens and darkens the colours of %s", (color, hovered, pressed, text) => {
    const solid = getButtonColor(color);
    expect(solid[":hover"]).toMatchObject({ backgroundColor: hovered, color: COLOR[color].text });
    expect(solid[":active"]).toEqual({ backgroundColor: pressed });
    expect(getButtonColor(color, true)).toMatchObject({ ":hover": { color: text } });
  });

  it("turns the spinner of a hollow button into the button's colour", () => {
    expect(getSpinnerColor("primary")).toBe("#FFFFFF");
    // White would be lost without a filled background, so the hollow look changes it.
    expect(getSpinnerColor("primary", false, true)).toBe("#1E7DDC");
  });

  it("is an anchor with an address and else a button that submits nothing", () => {
    render(
      <>
        <Button href="#" rel="help">
          anchor
        </Button>
        <Button data-testid="own">button</Button>
      </>,
    );
    expect(screen.getByRole("link", { name: "anchor" }).getAttribute("rel")).toBe("help");
    // Without an explicit type, HTML makes a button in a form submit it.
    expect(screen.getByTestId("own").getAttribute("type")).toBe("button");
  });

  it("leads nowhere when it is disabled, by key neither", () => {
    render(
      <Button href="#fields" disabled>
        anchor
      </Button>,
    );
    // Still found as a link, though an anchor without an address has no such role by itself: the
    // button sets it.
    const link = screen.getByRole("link", { name: "anchor" });
    expect(link.getAttribute("aria-disabled")).toBe("true");
    expect(link.hasAttribute("href")).toBe(false);
  });

  it("lets the caller's class and style win over its look", () => {
    render(
      <Button color="primary" hollow style={{ borderColor: "red" }}>
        own
      </Button>,
    );
    // The computed style is read, which spells red as rgb.
    expect(getComputedStyle(screen.getByText("own")).borderTopColor).toBe("rgb(255, 0, 0)");
  });

  it("names a button that shows only an icon", () => {
    render(<Button icon="circleAdd" />);
    expect(screen.getByRole("button", { name: "circle add" })).toBeTruthy();
  });
});
