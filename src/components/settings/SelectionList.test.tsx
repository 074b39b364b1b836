/*
 * Renders SelectionList with and without records and checks the text of its cards, the record
 * handed over for editing and the placeholder.
 */
import { render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { expect, it, vi } from "vitest";
import { SelectionList } from "./SelectionList";

/**
 * Covers a numeric cost, a zero cost and a cost given as text on an archived record.
 */
const list = [
  { id: 1, name: "Planting", operationalCost: 12.5, operationalCostRate: "PER_ACRE" },
  { id: 2, name: "Scouting", operationalCost: 0, operationalCostRate: "PER_ACRE" },
  {
    id: 3,
    name: "Mowing",
    operationalCost: "40.00",
    operationalCostRate: "TOTAL",
    isArchived: true,
  },
];

it("shows each record with its cost, and hands it over to be edited", async () => {
  const handleEditData = vi.fn();
  render(<SelectionList copy="All kinds of work" handleEditData={handleEditData} list={list} />);

  const labels = screen
    .getAllByRole("button", { name: "Edit" })
    .map((button) => button.previousElementSibling?.textContent);
  // A cost of 0 adds nothing to the name. A rate other than PER_ACRE leaves its part empty, hence
  // the space after $40.00.
  expect(labels).toEqual(["Planting · $12.5 / ac", "Scouting", "(Archived) Mowing · $40.00 "]);

  await userEvent.click(screen.getAllByRole("button", { name: "Edit" })[1]);
  // The second button must hand back the second record itself, Scouting.
  expect(handleEditData).toHaveBeenCalledWith(list[1]);
});

it("says so when there are none", () => {
  render(<SelectionList copy="" handleEditData={() => {}} placeholder="None yet" />);
  expect(screen.getByText("None yet")).toBeTruthy();
  expect(screen.queryByRole("button")).toBeNull();
});
