/*
 * Renders BaseElement and MediaAware and checks the computed styles, attributes and texts that
 * result.
 */
import styled from "@emotion/styled";
import { setWidth } from "@test/matchMedia";
import { act, render, screen } from "@testing-library/react";
import { expect, it } from "vitest";
import { BaseElement, MediaAware } from "./index";

const Wide = styled(BaseElement)({ maxWidth: "100px" });

it("draws a box laid out by its properties, none of which become attributes", () => {
  render(
    <BaseElement as="a" href="#fields" m="0 auto" pl="1rem" display="inline-flex" gridGap="0.25rem">
      Fields
    </BaseElement>,
  );
  const link = screen.getByRole("link", { name: "Fields" });
  // The properties m, pl, display and gridGap must all be gone from the element; "as" picks the
  // tag and leaves no attribute either.
  expect(link.getAttributeNames().sort()).toEqual(["class", "href"]);
  const { margin, paddingLeft, display, gap } = getComputedStyle(link);
  expect({ margin, paddingLeft, display, gap }).toEqual({
    margin: "0px auto",
    paddingLeft: "1rem",
    display: "inline-flex",
    gap: "0.25rem",
  });
});

it("lets a styled wrapper win", () => {
  render(<Wide maxWidth="900px">Box</Wide>);
  // Both set maxWidth: the property asks for 900px and the wrapper's own style for 100px, which
  // has to prevail.
  expect(getComputedStyle(screen.getByText("Box")).maxWidth).toBe("100px");
});

it("draws its children on their medium only", () => {
  setWidth(1280);
  render(
    <>
      <MediaAware media="desktop">Side menu</MediaAware>
      <MediaAware media="mobile">Bottom bar</MediaAware>
    </>,
  );
  expect(screen.queryByText("Bottom bar")).toBeNull();
  // Inside act, React finishes the redraw that the new width causes before the page is read.
  act(() => setWidth(400));
  expect(screen.getByText("Bottom bar")).toBeDefined();
  expect(screen.queryByText("Side menu")).toBeNull();
});
