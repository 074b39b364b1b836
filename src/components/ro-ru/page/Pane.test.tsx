/*
 * Tests a pane through what a user sees and clicks: both ways of toggling it, the calls to its
 * owner, and a title that holds a control.
 */
import { render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { expect, it, vi } from "vitest";
import { Pane } from "./Pane";

it("collapses and expands by its chevron and its title, and says so", async () => {
  const onToggle = vi.fn();
  render(
    <Pane title="North farm" collapsible onToggle={onToggle}>
      Three fields
    </Pane>,
  );
  await userEvent.click(screen.getByRole("button", { name: "Collapse" }));
  expect(screen.queryByText("Three fields")).toBeNull();
  await userEvent.click(screen.getByText("North farm"));
  screen.getByText("Three fields");
  // One call per change, with the new state, and none for the first render.
  expect(onToggle.mock.calls).toEqual([[true], [false]]);
});

// This pane has no chevron, yet a click on plain title text would still collapse it, so the
// contents staying is a real check.
it("leaves clicks on controls in its title to them", async () => {
  render(<Pane title={<input aria-label="Name" />}>Three fields</Pane>);
  await userEvent.click(screen.getByLabelText("Name"));
  screen.getByText("Three fields");
});
