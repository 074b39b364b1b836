/*
 * Runs the table as a user meets it: sorting by header, opening rows, sorting cards on a phone,
 * and scrolling through more rows than are drawn at once. Most tests share three contracts and
 * read the order back from the first cell of each row. Those about long tables count the elements
 * in the page instead, since rows far from the screen are missing there.
 */
import { setWidth } from "@test/matchMedia";
import { fireEvent, render, screen, within } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { expect, onTestFinished, test, vi } from "vitest";
import { Col, type DataColumn, DataTable, LongBody, Row } from "./index";

interface Contract {
  /**
   * Optional, so that the long tables can be made of records with nothing but a price.
   */
  underlying?: { shortName: string };
  price: number;
}

/**
 * The first sort key leads into a nested record. The last column has no sort key, which makes its
 * header's click do nothing.
 */
const columns: DataColumn<Contract>[] = [
  { heading: "Contract", sortBy: "underlying.shortName" },
  { heading: "Price", sortBy: "price", type: "number" },
  { heading: "Include" },
];

/**
 * The names differ in case and in number length: "dec 9" must come before "Dec 10", though plain
 * text order would put capitals first and "1" before "9".
 */
const contracts: Contract[] = [
  { underlying: { shortName: "Dec 10" }, price: 12.25 },
  { underlying: { shortName: "dec 9" }, price: 12.5 },
  { underlying: { shortName: "Mar 2" }, price: -3 },
];

const sortedBy = (header: string) => userEvent.click(screen.getByRole("button", { name: header }));

/** The first cells of the rows below the header. */
const names = () =>
  screen
    .getAllByRole("row")
    .slice(1)
    .map((row) => within(row).getAllByRole("cell")[0]?.textContent);

test("a click on a header sorts, a second one the other way round", async () => {
  render(<DataTable columns={columns} values={contracts} />);
  expect(names()).toEqual(["Dec 10", "dec 9", "Mar 2"]);
  await sortedBy("Contract");
  expect(names()).toEqual(["dec 9", "Dec 10", "Mar 2"]);
  await sortedBy("Contract");
  expect(names()).toEqual(["Mar 2", "Dec 10", "dec 9"]);
  expect(screen.getByRole("columnheader", { name: "Contract" }).ariaSort).toBe("descending");

  // A newly chosen column starts ascending, whatever the direction of the one before: -3, 12.25,
  // 12.5.
  await sortedBy("Price");
  expect(names()).toEqual(["Mar 2", "Dec 10", "dec 9"]);
  // Without a sort key the click leaves the order alone, so Price is still the sorted column.
  await sortedBy("Include");
  expect(screen.getByRole("columnheader", { name: "Price" }).ariaSort).toBe("ascending");
});

test("cells are drawn, rows open their record, and totals stand below", async () => {
  const open = vi.fn();
  render(
    <DataTable
      columns={[
        { heading: "Contract", draw: ({ price }) => `No. ${price}`, total: "Total" },
        { heading: "Price", sortBy: "price", total: "21.75" },
        false,
      ]}
      values={contracts}
      onRowClick={({ price }) => open(price)}
    />,
  );
  await sortedBy("Price");
  // The footer's row is a row like the others, so its "Total" comes last and takes no part in the
  // sorting.
  expect(names()).toEqual(["No. -3", "No. 12.25", "No. 12.5", "Total"]);
  await userEvent.click(screen.getByText("No. 12.25"));
  expect(open.mock.calls).toEqual([[12.25]]);
});

test("a phone sorts cards by what the columns sort by", async () => {
  setWidth(375);
  // Registered before anything can fail, so that the next test gets its wide window back in any
  // case.
  onTestFinished(() => setWidth(1280));
  const booked = contracts.map((contract, index) => ({
    ...contract,
    day: `2024-04-0${index + 1}`,
  }));
  render(
    <DataTable
      columns={[...columns, { heading: "Day", sortBy: "day" }]}
      drawCard={({ price }) => <article>{price}</article>}
      values={booked}
    />,
  );
  const prices = () => screen.getAllByRole("article").map(({ textContent }) => textContent);
  const press = async (name: string) =>
    userEvent.click(await screen.findByRole("button", { name }));
  await press("Sort");
  const orders = await screen.findAllByRole("radio");
  // Each column with a sort key gives two orders, worded by the kind of its values; "Include" has
  // none and isn't offered. Numbers and days offer the descending order first.
  expect(orders.map((order) => Object(order).labels[0].textContent)).toEqual([
    "Contract (A to Z)",
    "Contract (Z to A)",
    "Price (High to Low)",
    "Price (Low to High)",
    "Day (New to Old)",
    "Day (Old to New)",
  ]);
  await userEvent.click(screen.getByLabelText("Price (High to Low)"));
  await press("Apply");
  expect(prices()).toEqual(["12.5", "12.25", "-3"]);
  await press("Sort");
  // The table holds the chosen order, so the sort dialog shows it again when reopened.
  expect(await screen.findByLabelText("Price (High to Low)")).toHaveProperty("checked", true);
  await press("Clear sort");
  // Clearing brings back the order in which the values were passed in.
  expect(prices()).toEqual(["12.25", "12.5", "-3"]);
});

test("a limit shows the first rows of the order, drawn by the screen", async () => {
  const open = vi.fn();
  render(
    <DataTable columns={columns} values={contracts} limit={2}>
      {({ price }, position, shown) => (
        <Row key={price} onClick={(_event, { id }) => open(id)} id={`row-${position}`}>
          <Col>{`${price} of ${shown.length}`}</Col>
        </Row>
      )}
    </DataTable>,
  );
  await sortedBy("Price");
  // The limit cuts after sorting: of -3, 12.25 and 12.5 the first two stay, and the drawing
  // function is told of 2 shown records, not 3.
  expect(names()).toEqual(["-3 of 2", "12.25 of 2"]);
  await userEvent.click(screen.getByText("12.25 of 2"));
  // Enter on a focused row must do what a click does. The row's handler gets the row's props
  // second, from which the id is read: first row-1 by mouse, then row-0 by keyboard.
  screen.getByRole("row", { name: "-3 of 2" }).focus();
  await userEvent.keyboard("{Enter}");
  expect(open.mock.calls).toEqual([["row-1"], ["row-0"]]);
});

test.each([1280, 375])(
  "at %i px, what is typed beside a record moves along with it",
  async (width) => {
    setWidth(width);
    onTestFinished(() => setWidth(1280));
    // React doesn't control this input, so what is typed lives only in the page's element and is
    // lost or misplaced unless that element moves with its record.
    const drawNote = ({ price }: Contract) => <input aria-label={`Note on ${price}`} />;
    const drawTable = (values: Contract[]) => (
      <DataTable
        columns={[{ heading: "Note", draw: drawNote }]}
        drawCard={drawNote}
        getKey={({ price }) => price}
        values={values}
      />
    );
    const { rerender } = render(drawTable(contracts));
    await userEvent.type(screen.getByLabelText("Note on 12.25"), "wet");
    // The record priced 12.25 goes from first to last. Keyed by price its input goes along; keyed
    // by position, "wet" would stay in the first row.
    rerender(drawTable([...contracts].reverse()));
    expect(screen.getAllByRole<HTMLInputElement>("textbox").map(({ value }) => value)).toEqual([
      "",
      "",
      "wet",
    ]);
    expect(screen.getByLabelText("Note on 12.25")).toHaveProperty("value", "wet");
  },
);

test("a table that was long keeps nothing of it", () => {
  const values = Array.from({ length: 300 }, (_, index) => ({ price: index }));
  const { container, rerender } = render(<DataTable columns={columns} values={values} />);
  // A table of 300 rows has a col element for each of its three columns; the short one drawn next
  // must have neither these nor the hidden filler rows.
  expect(container.querySelectorAll("col")).toHaveLength(3);
  rerender(<DataTable columns={columns} values={contracts} />);
  expect(container.querySelectorAll("col, tr[aria-hidden] td")).toHaveLength(0);
  expect(names()).toEqual(["Dec 10", "dec 9", "Mar 2"]);
});

test("of many rows only those near the screen are drawn, but all are printed", () => {
  const values = Array.from({ length: 300 }, (_, index) => ({ price: index }));
  const { container } = render(<DataTable columns={columns} values={values} />);
  // Hidden rows only stand in for those left out, so they aren't counted.
  const countRows = () => container.querySelectorAll("tbody > tr:not([aria-hidden])").length;
  expect(countRows()).toBeLessThan(100);
  // Paper has no scrolling, so the browser's print events switch between all 300 rows and the few
  // near the screen.
  fireEvent(window, new Event("beforeprint"));
  expect(countRows()).toBe(300);
  fireEvent(window, new Event("afterprint"));
  expect(countRows()).toBeLessThan(100);
});

test("a row that holds something typed stays drawn wherever it is", () => {
  const records = Array.from({ length: 300 }, (_, index) => index);
  const { container } = render(
    <table>
      <LongBody
        drawRow={(record) => (
          <tr>
            <td>{record}</td>
          </tr>
        )}
        getKey={(record) => `row ${record}`}
        kept={["row 250"]}
        records={records}
      />
    </table>,
  );
  const drawn = [...container.querySelectorAll("td")].map(({ textContent }) => textContent);
  expect(drawn).toContain("250");
  // Its neighbour is missing, so row 250 is there because it is kept and not because the drawn
  // range reaches that far.
  expect(drawn).not.toContain("249");
});
