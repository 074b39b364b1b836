/*
 * Deletes rows from a rendered list and follows where keepFocusNear puts the focus.
 */
import { act, render, screen, waitFor } from "@testing-library/react";
import { useState } from "react";
import { expect, it } from "vitest";
import { keepFocusNear } from "./keepFocusNear";

/**
 * Kept outside the component: a new function at each render would make React attach the ref anew,
 * and the remembered place would be gone.
 */
const keepFocus = (area: HTMLElement | null) => (area ? keepFocusNear(area) : undefined);

const Bins = ({ names }: { names: string[] }) => {
  const [bins, setBins] = useState(names);
  return (
    <section ref={keepFocus}>
      <div>
        {bins.map((bin) => (
          <article key={bin}>
            <input aria-label={`Capacity of ${bin}`} />
            <button type="button" onClick={() => setBins(bins.filter((other) => other !== bin))}>
              Delete {bin}
            </button>
          </article>
        ))}
      </div>
      <footer>
        <a href="#storage">Storage</a>
      </footer>
    </section>
  );
};

const remove = (bin: string) =>
  act(async () => {
    const button = screen.getByRole("button", { name: `Delete ${bin}` });
    // click() alone moves no focus, and the place is remembered on focusin.
    button.focus();
    button.click();
  });

it("goes to the next row, then to the one before, then to what is left on the page", async () => {
  render(<Bins names={["North", "East", "South"]} />);
  const expectFocusOn = (text: string) =>
    waitFor(() => expect(document.activeElement?.textContent).toBe(text));
  await remove("East");
  await expectFocusOn("Delete South");
  // South is last, so nothing moves up into its place and the row before it is next.
  await remove("South");
  await expectFocusOn("Delete North");
  // With no row left, the search climbs to the section and finds the footer's link.
  await remove("North");
  await expectFocusOn("Storage");
});
