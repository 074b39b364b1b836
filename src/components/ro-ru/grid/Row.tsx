import { cx } from "@emotion/css";
import type { ComponentPropsWithRef } from "react";
import { Variables } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const halfGutter = `${Variables.gridTheme.gutterWidth / 2}rem`;

const styles = kitStyleSheet.create({
  row: {
    boxSizing: "border-box",
    display: "flex",
    flex: "0 1 auto",
    flexWrap: "wrap",
    marginLeft: `-${halfGutter}`,
    marginRight: `-${halfGutter}`,
  },
  reverse: { flexDirection: "row-reverse" },
  center: { justifyContent: "center", textAlign: "center" },
  middle: { alignItems: "center" },
});

type RowProps = ComponentPropsWithRef<"div"> & {
  /** The first column stands at the right end. */
  reverse?: boolean;
  /** Columns are centred across the row. */
  center?: boolean;
  /** Columns are centred between the row's top and bottom. */
  middle?: boolean;
};

/** A row of grid columns, which wraps when they need more than twelve twelfths. */
export const Row = ({ className, reverse, center, middle, ...props }: RowProps) => (
  <div
    {...props}
    className={cx(
      kitStyleSheet.css(
        styles.row,
        reverse && styles.reverse,
        center && styles.center,
        middle && styles.middle,
      ),
      className,
    )}
  />
);
