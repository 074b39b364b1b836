import type { ReactNode } from "react";
import type { ColProps } from "./Col";
import type { HeaderColProps } from "./HeaderCol";

type KeyOf<Item> = Extract<keyof Item, string>;

/** A key of a record, or of a record in it: "price", "underlying.shortName". */
type RecordKey<Item> = {
  [Key in KeyOf<Item>]: NonNullable<Item[Key]> extends object
    ? Key | `${Key}.${KeyOf<NonNullable<Item[Key]>>}`
    : Key;
}[KeyOf<Item>];

/** A column of a data table. What isn't told here goes to each of its cells. */
export interface DataColumn<Item>
  extends Pick<
      ColProps,
      "align" | "className" | "noPadding" | "style" | "type" | "verticalAlign" | "width"
    >,
    Pick<HeaderColProps, "tooltip"> {
  /** The header's text, of which each is unique in its table. */
  heading: string;
  /** Stands in the header in place of its text, as a check box for all rows. */
  drawHeading?: () => ReactNode;
  /** What a record's cell shows; the value that the column sorts by, if nothing else is told. */
  draw?: (record: Item) => ReactNode;
  /** The key of the value that a click on the header sorts by. */
  sortBy?: RecordKey<Item>;
  /** Names the row, and looks like the link that the row is. */
  isMain?: boolean;
  /** Long texts take more lines, and leave the figures in sight. */
  isText?: boolean;
  /** Stands below the rows. */
  total?: ReactNode;
}
