/*
 * Takes the table through its filter window, its search and its address, and checks which records
 * remain. Each test draws the same wells and columns, and only the query that the list starts with
 * differs. Filters and search work on the text that a column shows, so a boolean is chosen as
 * "Yes" and a depth is found with its unit.
 */
import { renderScreen } from "@test/render";
import { screen, waitFor } from "@testing-library/react";
import { expect, it } from "vitest";
import type { DataColumn } from "@/components/ro-ru/table";
import { parse } from "@/lib/query-string";
import { RecordTable } from "./index";

interface Well {
  id: number;
  name: string;
  depth: number;
  isInUse: boolean;
}

const wells: Well[] = [
  { id: 1, name: "North", depth: 80, isInUse: true },
  { id: 2, name: "South", depth: 120, isInUse: false },
  { id: 3, name: "Road", depth: 95, isInUse: true },
];

const columns: DataColumn<Well>[] = [
  { heading: "Name", sortBy: "name", isMain: true },
  { heading: "Depth", draw: ({ depth }) => `${depth} ft` },
  { heading: "In use", draw: ({ isInUse }) => (isInUse ? "Yes" : "No") },
];

const table = (query?: string) => (
  <RecordTable
    address="wells"
    columns={columns}
    emptyText="No wells yet."
    filterBy={["In use"]}
    pageOf={(id) => `#wells/${id}`}
    query={parse(query ?? "")}
    records={wells}
  />
);

/**
 * Names come out in this fixed order, whatever their order on the screen.
 */
const names = () => ["North", "South", "Road"].filter((name) => screen.queryByText(name));

it("narrows records by what their columns show, and opens their pages", async () => {
  const { user } = renderScreen(table());
  await user.click(await screen.findByRole("button", { name: /Filters/ }));
  // The selector keeps to the window, as rows of the table show "Yes" too.
  await user.click(screen.getByText("Yes", { selector: "[role=dialog] *" }));
  await user.click(screen.getByRole("button", { name: "Apply filters" }));
  expect(names()).toEqual(["North", "Road"]);
  // %5B0%5D is [0] escaped, the same form from which the next test starts.
  expect(window.location.hash).toBe("#wells?inUse%5B0%5D=Yes");

  // Finds "95 ft" despite the capital F, within the filter that is still on.
  await user.type(screen.getByPlaceholderText("Find..."), "95 F");
  await waitFor(() => expect(names()).toEqual(["Road"]));
  await user.click(screen.getByText("Road"));
  expect(window.location.hash).toBe("#wells/3");
});

it("starts from its address, with a card for each record on a phone", async () => {
  renderScreen(table("inUse[0]=No"), { width: 375 });
  expect(await screen.findByText("120 ft")).toBeDefined();
  expect(names()).toEqual(["South"]);
  expect(screen.queryByRole("table")).toBeNull();
});
