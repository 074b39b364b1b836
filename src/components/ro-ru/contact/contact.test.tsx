/*
 * Checks the address, text and attributes of the contact links as rendered, and when the full-page
 * overlay offers a close button.
 */
import { render, screen } from "@testing-library/react";
import { expect, it } from "vitest";
import { FullPageOverlay } from "@/components/copy";
import { SalesPhoneLink } from "./SalesPhoneLink";
import { SupportEmailLink } from "./SupportEmailLink";
import { SupportLink } from "./SupportLink";

/**
 * Finds the only link on the page, and throws if there are none or several.
 */
const link = () => screen.getByRole("link");

// Without fields, or with an empty set, no "?" may follow the address. A blank must become %20,
// and an "&" within a text %26, or it would start another field.
it.each([
  [undefined, undefined, "mailto:support@example.com"],
  ["Write to us", {}, "mailto:support@example.com"],
  [
    "Help",
    { subject: "Hello World", body: "a&b\nc" },
    "mailto:support@example.com?subject=Hello%20World&body=a%26b%0Ac",
  ],
])("writes to support: %s", (text, mailtoFields, href) => {
  render(<SupportEmailLink mailtoFields={mailtoFields}>{text}</SupportEmailLink>);
  expect([link().textContent, link().getAttribute("href")]).toEqual([
    text ?? "support@example.com",
    href,
  ]);
});

it("calls the sales number that it shows", () => {
  render(<SalesPhoneLink color="white" />);
  expect(link().textContent).toBe("(555) 010-0142");
  expect(link().getAttribute("href")).toBe("tel:555-010-0142");
  // The computed style gives #FFFFFF in this notation.
  expect(getComputedStyle(link()).color).toBe("rgb(255, 255, 255)");
});

it("gives a web page no handle on the application", () => {
  render(<SupportLink>Support</SupportLink>);
  expect(link().getAttribute("rel")).toBe("noopener noreferrer");
  expect(link().getAttribute("target")).toBe("_blank");
});

it("offers to close a page over the window only when that can be done", () => {
  const { rerender } = render(<FullPageOverlay maxWidth="800px">Enrolment</FullPageOverlay>);
  expect(getComputedStyle(screen.getByText("Enrolment")).maxWidth).toBe("800px");
  expect(screen.queryByRole("button")).toBeNull();
  // Only the handler is new here, so the button must come from it.
  rerender(<FullPageOverlay onCancel={() => {}}>Enrolment</FullPageOverlay>);
  expect(screen.getByRole("button", { name: "Close" })).toBeTruthy();
});
