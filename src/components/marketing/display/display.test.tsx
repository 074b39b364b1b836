/*
 * Checks the wording of the production share and that a switch keeps its clicks from the row
 * around it.
 */
import { renderScreen } from "@test/render";
import { screen } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { Body, Col, Row, Table } from "@/components/ro-ru/table";
import { PercentProduction } from "./PercentProduction";
import { Toggle } from "./Toggle";

// A share of 0 reads as less than 1% only when there are bushels: 120 gives that wording, while 0
// bushels gives a plain 0%.
it.each([
  [0, 120, "Less than 1% total production hedged"],
  [0, 0, "0% of total production hedged"],
  [12, 500, "12% of total production hedged"],
])("%s percent of a crop with %s bushels", async (percentage, quantity, text) => {
  renderScreen(<PercentProduction {...{ percentage, quantity }} category="hedged" />);
  expect(await screen.findByText(text)).toBeDefined();
});

it("a switch in a row that opens something only switches", async () => {
  const open = vi.fn();
  const change = vi.fn();
  const { user } = renderScreen(
    <Table>
      <Body>
        <Row onClick={open}>
          <Col>
            <Toggle aria-label="Include" defaultChecked onChange={change} />
          </Col>
        </Row>
      </Body>
    </Table>,
  );
  await user.click(await screen.findByRole("switch", { name: "Include" }));
  // The order is switch, then row: one change and no opening.
  expect([change, open].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
});
