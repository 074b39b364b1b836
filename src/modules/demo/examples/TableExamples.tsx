/*
 * Shows tables and long lists with made-up records: a sortable table with totals, one built from
 * its parts, one of 5,000 rows and a list of 8,000 cards. The records come from one function that
 * gives the same result for the same count. The two long examples draw only a button at first, so
 * their records are not made before someone asks for them.
 */
import { useState } from "react";
import { Button, PopoverButton } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { Card, CardHeader } from "@/components/ro-ru/display";
import { LongList } from "@/components/ro-ru/long-list";
import {
  Body,
  Col,
  DataTable,
  Footer,
  Header,
  HeaderCol,
  Row,
  Table,
} from "@/components/ro-ru/table";
import { Example } from "../gallery/Example";

const crops = ["Corn", "Soybeans", "Wheat", "Alfalfa", "Barley"] as const;

/**
 * Uses the position instead of random numbers, so a repeated call gives equal records. The names
 * are unique and can serve as keys. Position 1 gives Field 2 with crop 7 % 5 = 2, Wheat, and 37 +
 * 12 = 49 acres; position 18 wraps, as 666 % 640 = 26, and gives 38. The acres thus stay between
 * 12 and 651.
 */
const makeFields = (count: number) =>
  Array.from({ length: count }, (_, position) => ({
    name: `Field ${position + 1}`,
    crop: crops[(position * 7) % crops.length] ?? "",
    acres: ((position * 37) % 640) + 12,
  }));

const RecordsExample = () => {
  const [last, setLast] = useState("none");
  // Made anew on each render, which a click on a row causes too. That does no harm to the rows, as
  // the names used for keys come out the same.
  const fields = makeFields(6);
  // The total is summed here and handed to the column as a finished value: 12 + 49 + 86 + 123 +
  // 160 + 197 = 627.
  const acres = fields.reduce((sum, field) => sum + field.acres, 0);
  return (
    <>
      <DataTable
        columns={[
          { heading: "Field", sortBy: "name", isMain: true, total: "Total" },
          { heading: "Crop", sortBy: "crop", draw: ({ crop }) => crop.toUpperCase() },
          { heading: "Acres", sortBy: "acres", type: "number", total: acres },
        ]}
        drawCard={({ name, acres }) => <Card>{`${name}, ${acres} acres`}</Card>}
        getKey={({ name }) => name}
        onRowClick={({ name }) => setLast(name)}
        values={fields}
      />
      <p>Last opened: {last}</p>
    </>
  );
};

const LongExample = () => {
  // Asking for 0 records gives an empty array that still has the type of a record. An empty list
  // also brings back the button, so deleting the last row leads to the start.
  const [fields, setFields] = useState(() => makeFields(0));
  // Deletes by name, which works because the names are unique; the filtered copy lets React see a
  // new array.
  const remove = (name: string) => setFields(fields.filter((field) => field.name !== name));
  return fields.length ? (
    <DataTable
      columns={[
        { heading: "Field", sortBy: "name" },
        { heading: "Crop", sortBy: "crop" },
        { heading: "Acres", sortBy: "acres", type: "number" },
        {
          heading: " ",
          // This cell has its own button on a row that is clickable as well, which is what the
          // example is there to try.
          draw: ({ name }) => (
            <PopoverButton options={[{ label: `Delete ${name}`, onSelect: () => remove(name) }]} />
          ),
        },
      ]}
      getKey={({ name }) => name}
      isCompact
      onRowClick={() => {}}
      values={fields}
    />
  ) : (
    <Button onClick={() => setFields(makeFields(5000))}>Show 5,000 fields</Button>
  );
};

/**
 * The second note is longer than the others, so that cards differ in height by wrapping too.
 */
const notes = ["Planting", "Sprayed the headlands, the rest when the wind is down", "Harvest"];

const LongListExample = () => {
  // The 8,000 records are made only once this is true. A card gets one to three notes by its
  // position: 0 gives one, 4 gives 1 + 4 % 3 = 2, and 5 gives three. So neighbours differ in
  // height, and the list can't count on a fixed one.
  const [isShown, setShown] = useState(false);
  return isShown ? (
    <LongList items={makeFields(8000)} getKey={({ name }) => name} gap={Spacing.xsmall}>
      {({ name, acres }, position) => (
        <Card onClick={() => {}}>
          <CardHeader>{name}</CardHeader>
          {notes.slice(0, 1 + (position % 3)).map((note) => (
            <p key={note}>{note}</p>
          ))}
          <PopoverButton options={[{ label: `Sell ${acres} acres`, onSelect: () => {} }]} />
        </Card>
      )}
    </LongList>
  ) : (
    <Button onClick={() => setShown(true)}>Show 8,000 cards</Button>
  );
};

/**
 * The table of parts has its total written by hand, 940 + 882 = 1,822, so it must be changed along
 * with the rows. Its first row alone has a click handler, to compare it with a plain one.
 */
export const TableExamples = () => (
  <>
    <Example
      title="Records"
      note="A click on a header sorts them. On a phone each record has a card, if the screen draws one."
    >
      <RecordsExample />
    </Example>
    <Example title="Parts">
      <Table>
        <Header>
          <Row>
            <HeaderCol>Load</HeaderCol>
            <HeaderCol type="number" tooltip="At 15.5 % moisture">
              Bushels
            </HeaderCol>
          </Row>
        </Header>
        <Body>
          <Row onClick={() => {}}>
            <Col>May 2</Col>
            <Col type="number">940</Col>
          </Row>
          <Row>
            <Col>May 3</Col>
            <Col type="number">882</Col>
          </Row>
        </Body>
        <Footer>
          <Row>
            <Col>Total</Col>
            <Col type="number">1,822</Col>
          </Row>
        </Footer>
      </Table>
    </Example>
    <Example
      title="Long"
      note="Only the rows near the window are drawn. A row is clickable, and so is what stands on it."
    >
      <LongExample />
    </Example>
    <Example title="Long lists of cards" note="They may have any height. On paper all stand.">
      <LongListExample />
    </Example>
  </>
);
