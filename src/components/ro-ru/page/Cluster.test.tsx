/*
 * Checks that a row with two spread flags fails to render.
 */
import { render } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { Cluster } from "./Cluster";

it("refuses two layout flags", () => {
  // React also reports a render error to the console, which would clutter the test output.
  vi.spyOn(console, "error").mockImplementation(() => {});
  expect(() => render(<Cluster between end />)).toThrow(
    "Cluster expects only one layout flag to be provided at a time",
  );
});
