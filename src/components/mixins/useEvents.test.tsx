/*
 * Checks that handlers connected through `useEvents` work while the component is mounted and stop
 * afterwards.
 */
import { render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { useRef } from "react";
import { expect, it, vi } from "vitest";
import { Model } from "@/model/base";
import { useEvents } from ".";

const bin = new Model();
const onChange = vi.fn();
const onClick = vi.fn();

const Bin = () => {
  const root = useRef<HTMLDivElement>(null);
  useEvents(root, (view) => {
    view.delegate("click", ".js-load", onClick);
    view.listenTo(bin, "change", onChange);
  });
  return (
    <div ref={root}>
      <button type="button" className="js-load">
        <b>Load</b>
      </button>
    </div>
  );
};

it("follows its elements and older records while it is drawn", async () => {
  const { unmount } = render(<Bin />);
  // The click lands on the inner `b`, so it also shows that delegation finds the matching button
  // around the target.
  await userEvent.click(screen.getByText("Load"));
  bin.set("amount", 5);
  expect([onClick.mock.calls.length, onChange.mock.calls.length]).toEqual([1, 1]);
  unmount();
  // 6 differs from the stored 5, so an unchanged call count comes from unmounting.
  bin.set("amount", 6);
  expect(onChange).toHaveBeenCalledOnce();
});
