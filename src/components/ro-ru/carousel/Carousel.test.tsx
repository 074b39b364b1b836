/*
 * Renders small strips and works them through their buttons, found by accessible name, so the
 * checks rest on what a user can reach. One case walks three slides from end to end, the other
 * shows that a lone slide gets no buttons.
 */
import { render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { expect, test, vi } from "vitest";
import { Carousel, Slide } from "./index";

const slides = [0, 1, 2].map((index) => (
  <Slide key={index} index={index}>
    {`Slide ${index}`}
  </Slide>
));

const button = (name: string) => screen.getByRole<HTMLButtonElement>("button", { name });

test("the strip moves by one slide and stops at its ends", async () => {
  const scroll = vi.fn();
  render(
    <Carousel totalSlides={3} visibleSlides={1} withDots onScrollClick={scroll}>
      {slides}
    </Carousel>,
  );
  expect(button("Back").disabled).toBe(true);
  await userEvent.click(button("Next"));
  await userEvent.click(button("Next"));
  expect(button("Next").disabled).toBe(true);
  expect(button("Position 3").ariaCurrent).toBe("true");
  await userEvent.click(button("Position 1"));
  expect(button("Back").disabled).toBe(true);
  // The jump by dot is missing here: a dot calls the strip's mover directly, so the two arrow
  // clicks alone are reported.
  expect(scroll.mock.calls).toEqual([["next"], ["next"]]);
});

test("a single slide needs no controls", () => {
  render(
    <Carousel totalSlides={1} withDots>
      {slides[0]}
    </Carousel>,
  );
  expect(screen.queryAllByRole("button")).toEqual([]);
});
