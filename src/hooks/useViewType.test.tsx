/*
 * Checks that the view type follows the window's width, through the hook and through the component
 * wrapper alike.
 */
import { setWidth } from "@test/matchMedia";
import { act, render, renderHook, screen } from "@testing-library/react";
import { expect, it } from "vitest";
import { useViewType, type ViewType } from "./useViewType";
import { withViewType } from "./withViewType";

it("calls 1001 pixels a desktop and 1000 a phone, and follows the window", () => {
  setWidth(1001);
  const { result } = renderHook(useViewType);
  expect(result.current).toBe("desktop");
  // The new width makes the hook draw again; `act` finishes that before the result is read.
  act(() => setWidth(1000));
  expect(result.current).toBe("mobile");
});

const Shown = ({ name, viewType }: { name: string; viewType?: ViewType }) => (
  <p>
    {name} on {viewType}
  </p>
);
const ShownWithViewType = withViewType(Shown);

it("gives the view type to components that can't call hooks", () => {
  setWidth(400);
  // Only the name is passed, so the wrapper must have added `mobile`.
  render(<ShownWithViewType name="Fields" />);
  expect(screen.getByText("Fields on mobile")).toBeDefined();
});
