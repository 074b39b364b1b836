/*
 * Holds the list of names against the glyph files, then follows Icon through loading, switching
 * and failing. The tests share one module-wide cache of drawings, so what one of them loads is
 * known to those after it.
 */
import { readdirSync } from "node:fs";
import { render, screen, waitFor } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { Icon } from "./Icon";
import { IconManifest, type IconName } from "./IconManifest";

it("has a drawing for every name and a name for every drawing", () => {
  const files = readdirSync("src/components/ro-ru/icon/glyphs");
  expect(files.sort()).toEqual(IconManifest.map((name) => `${name}.svg`).sort());
});

it("keeps the old glyph until the new one has come, and draws a known one at once", async () => {
  const { rerender, container } = render(<Icon icon="add" />);
  // Empty because "add" has not been loaded yet; an earlier test in this file that drew it would
  // break this line.
  expect(container.innerHTML).toBe("");
  const added = (await screen.findByTitle("add")).innerHTML;

  rerender(<Icon icon="close" />);
  expect(container.querySelector("svg")?.innerHTML).toBe(added);
  await waitFor(() => expect(container.querySelector("svg")?.innerHTML).not.toBe(added));

  rerender(<Icon icon="add" title="New field" />);
  // No waiting here: a loaded drawing is read during the render itself.
  expect(screen.getByRole("img", { name: "New field" }).innerHTML).toBe(added);
});

it("draws nothing for an unknown name and says so once", async () => {
  const error = vi.spyOn(console, "error").mockImplementation(() => {});
  const { container } = render(<Icon icon={"unheardOf" as IconName} />);
  await waitFor(() => expect(error.mock.calls).toHaveLength(1));
  // The failure is reported from a promise.
  expect(error.mock.calls[0]?.[0]).toMatch(/^Error loading SVG: /);
  expect(container.innerHTML).toBe("");
  error.mockRestore();
});
