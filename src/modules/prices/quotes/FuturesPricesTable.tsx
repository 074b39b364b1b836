/*
 * Lists the contracts of one commodity in a table that the user can sort by its headings. The
 * chosen column and direction live in state, and the rows are sorted from them in each render. A
 * click on a row leads to the page of that contract.
 */
import { useState } from "react";
import type { CommodityFragment } from "@/collection/graphql/generated";
import { Button } from "@/components/ro-ru/button";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { phone } from "@/components/ro-ru/styles/mediaQueries";
import { Body, Col, Header, HeaderCol, Row, Table } from "@/components/ro-ru/table";
import { CommodityYieldUnit } from "@/components/units";
import { addressOf } from "@/lib/addressOf";
import { History } from "@/lib/history";
import { dollarFormat } from "@/lib/marketing-format";
import { SignedChange, Spread } from "./SignedChange";
import { type Contract, type ContractSort, sortContracts } from "./sortContracts";

interface FuturesPricesTableProps {
  commodity: CommodityFragment;
  contracts: readonly Contract[];
}

interface Column {
  label: string;
  /**
   * Serves as the React key and is compared with the sorted column, so no two columns may share
   * one.
   */
  sortBy: ContractSort;
  tooltip?: string;
}

/**
 * The cells of a row are written out by hand below, in this same order. A column added or moved
 * here needs the same change there.
 */
const columns: Column[] = [
  { label: "Delivery month / Contract", sortBy: "name" },
  { label: "Last price", sortBy: "lastPrice" },
  { label: "Daily change", sortBy: "dailyChange" },
  {
    label: "Spread",
    sortBy: "spread",
    tooltip:
      "Spread is the difference between the current futures price and the current price for a deferred delivery contract.",
  },
];

/**
 * Lets text wrap on phones, with narrower padding at the sides. The first cell has a rule of its
 * own for the same wrapping.
 */
const cell = {
  [phone]: {
    padding: `${Spacing.small} ${Spacing.xxsmall}`,
    whiteSpace: "normal",
    ":first-of-type": { whiteSpace: "normal" },
  },
} as const;

/**
 * A heading takes one style or the other, so sorted repeats all of cell and adds the line. The
 * details style goes on the empty heading as well as on its cells, or the columns would no longer
 * line up on a phone.
 */
const styles = kitStyleSheet.create({
  cell,
  sorted: { ...cell, borderBottom: `1px solid ${UIColors.blue}` },
  // A click anywhere on the row does the same.
  details: { [phone]: { display: "none" } },
});

const open = ({ symbol }: Contract) =>
  History.navigate(addressOf.futuresQuotes(symbol), { trigger: true });

/** The delivery months of a crop with their prices. */
export const FuturesPricesTable = ({ commodity, contracts }: FuturesPricesTableProps) => {
  // Column and direction share one state, so they change together. By name means by year and
  // month, so the table opens with the earliest delivery on top.
  const [{ isAscending, key }, setOrder] = useState<{ isAscending: boolean; key: ContractSort }>({
    isAscending: true,
    key: "name",
  });
  // A new column starts ascending, and the same one turns round. From name, a click on the last
  // price sorts it upwards, since the keys differ; a second click makes it descending, and a third
  // ascending again.
  const sort = (next: ContractSort) =>
    setOrder({ isAscending: next !== key || !isAscending, key: next });

  return (
    <Table>
      <Header>
        <Row>
          {columns.map(({ label, sortBy, tooltip }) => (
            <HeaderCol
              key={sortBy}
              onClick={() => sort(sortBy)}
              sortAsc={sortBy === key ? isAscending : undefined}
              style={sortBy === key ? styles.sorted : styles.cell}
              tooltip={tooltip}
              type={sortBy === "name" ? "string" : "number"}
            >
              {label}
            </HeaderCol>
          ))}
          <HeaderCol style={styles.details} />
        </Row>
      </Header>
      <Body>
        {sortContracts(contracts, key, isAscending).map((contract) => (
          <Row key={contract.symbol} onClick={() => open(contract)}>
            <Col style={styles.cell}>
              {contract.name} • {contract.symbol}
            </Col>
            <Col style={styles.cell} type="number">
              <CommodityYieldUnit
                amount={dollarFormat(contract.lastPrice)}
                commodity={commodity}
                per="unit"
              />
            </Col>
            <Col style={styles.cell} type="number">
              <SignedChange value={contract.dailyChange} />
            </Col>
            <Col style={styles.cell} type="number">
              <Spread value={contract.spread} />
            </Col>
            <Col style={styles.details} type="number">
              <Button color="primary" link onClick={() => open(contract)}>
                View details
              </Button>
            </Col>
          </Row>
        ))}
      </Body>
    </Table>
  );
};
