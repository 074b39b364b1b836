/*
 * Renders both page headers and checks them by role, accessible name and text, so the tests hold
 * whatever the styles are.
 */
import { render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { expect, it, vi } from "vitest";
import { BreadCrumbHeader } from "./BreadCrumbHeader";
import { Header } from "./Header";
import { HeaderToolbarContext } from "./HeaderToolbarContext";

it("goes back to an address or by a function", async () => {
  const goBack = vi.fn();
  const { rerender } = render(<Header title="Reports" backLink="#reports" />);
  expect(screen.getByRole("link", { name: "Back" }).getAttribute("href")).toBe("#reports");
  // The same header changes from an address to a function, so the link has to give way to a button
  // of the same name.
  rerender(<Header title="Reports" backLink={goBack} />);
  await userEvent.click(screen.getByRole("button", { name: "Back" }));
  expect(goBack).toHaveBeenCalledTimes(1);
});

// `textContent` joins elements without a gap, hence "Crop2 contracts". A pair brings its own
// spaces: one before the first part, one after it and one at the end, so a missing second part
// leaves two in a row.
it.each([
  ["2 contracts", "Crop2 contracts"],
  [["Corn", 2024], "Crop Corn - 2024 "],
  [["Corn", undefined], "Crop Corn  "],
] satisfies [React.ComponentProps<typeof Header>["description"], string][])(
  "describes the page by %j",
  (description, text) => {
    render(<Header title="Crop" description={description} />);
    expect(screen.getByRole("heading").textContent).toBe(text);
  },
);

it("holds the toolbar that the shell provides, with or without a title", () => {
  render(
    <HeaderToolbarContext.Provider value={() => "alerts and user"}>
      <Header backLink="#reports">Add</Header>
    </HeaderToolbarContext.Provider>,
  );
  // With no title the back link is left out too, although `backLink` is given.
  expect(document.body.textContent).toBe("Addalerts and user");
});

it("draws a trail of links that ends in the page's name", () => {
  render(
    <BreadCrumbHeader
      links={[{ label: "Equipment", link: "#equipment", enabled: true }, { label: "Old Blue" }]}
    />,
  );
  // `getByRole` throws on a second match, so this also proves that the last item is no link.
  expect(screen.getByRole("link").getAttribute("href")).toBe("#equipment");
  expect(screen.getByRole("heading").textContent).toBe("EquipmentOld Blue");
});
