import { get } from "lodash-es";
import type { ReactNode } from "react";
import { Col, type ColProps } from "./Col";
import type { HeaderColProps } from "./HeaderCol";
import { Row } from "./Row";

/** A column of a data table. All but the label and the key go to its cells. */
export interface DataColumn
  extends Pick<
      ColProps,
      "align" | "className" | "noPadding" | "style" | "type" | "verticalAlign" | "width"
    >,
    Pick<HeaderColProps, "tooltip"> {
  /** The header's text, of which each is unique in its table. */
  label: string;
  /** The key of the record's value; points lead into nested records. */
  sortBy?: string;
}

const getContent = (record: unknown, key?: string): ReactNode => (key ? get(record, key) : null);

interface DataRowProps {
  columns: readonly DataColumn[];
  record: unknown;
}

/** A record's values, a cell for each column. */
export const DataRow = ({ columns, record }: DataRowProps) => (
  <Row>
    {columns.map(({ label, sortBy, tooltip, ...column }) => (
      <Col key={label} {...column}>
        {getContent(record, sortBy)}
      </Col>
    ))}
  </Row>
);
