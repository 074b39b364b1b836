/*
 * Checks how `wrapOccurrences` cuts and marks text, and when `CropBadge` draws a square, a stripe
 * or nothing.
 */
import { render } from "@testing-library/react";
import { expect, test } from "vitest";
import { CropBadge, wrapOccurrences } from "./index";

// In "aaa" the text is cut at index 1, which leaves "a", too short to match, so just the last pair
// is wrapped.
test.each([
  ["Corn and corn", "corn", "[Corn] and |[corn]"],
  ["Soybeans (late)", "(late", "Soybeans |[(late])"],
  ["aaa", "aa", "a|[aa]"],
  ["Wheat", "", "Wheat"],
  ["Wheat", "rye", "Wheat"],
])("in %o the text %o is emphasised", (target, search, expected) => {
  const { container } = render(wrapOccurrences(target, search, { wrapper: (text) => `[${text}]` }));
  // The inner spans are the cut parts; joining them with a bar makes the cuts visible in the
  // expected text.
  const parts = [...container.querySelectorAll("span > span")];
  expect(parts.map((part) => part.textContent).join("|")).toBe(expected);
});

const styleOf = (badge: React.ReactElement) => {
  const { container } = render(badge);
  return getComputedStyle(container.firstElementChild!);
};

test("a badge is drawn for a colour alone, and as a stripe whatever its style", () => {
  expect(render(<CropBadge abbr="C" />).container.textContent).toBe("");
  expect(styleOf(<CropBadge abbr="C" color="green" size={24} />)).toMatchObject({
    height: "24px",
    minWidth: "24px",
  });
  // The stripe's sizes are spread after `style`, so 50 gives way while the opacity stays.
  const stripe = styleOf(<CropBadge color="green" stripe style={{ minWidth: 50, opacity: 0.5 }} />);
  expect(stripe).toMatchObject({ height: "2.5rem", minWidth: "0.5rem", opacity: "0.5" });
});
