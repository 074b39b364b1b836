/*
 * Lays out its children in a flex row. The boolean flags are turned into a single `justifyContent`
 * value and kept off the element, while the remaining properties pass through to it. Two flags set
 * at once throw during render.
 */
import { cx } from "@emotion/css";
import type { ComponentPropsWithRef, ElementType } from "react";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { largeText } from "@/components/ro-ru/styles/mediaQueries";

const alignments = {
  baseline: "baseline",
  center: "center",
  end: "flex-end",
  start: "flex-start",
  stretch: "stretch",
};

const spreads = {
  start: "flex-start",
  center: "center",
  end: "flex-end",
  between: "space-between",
  around: "space-around",
  even: "space-evenly",
};

type Spread = keyof typeof spreads;

/**
 * The flag names are removed from the div's own properties first, so that they can be declared
 * here as booleans without a clash.
 */
type ClusterProps = Omit<ComponentPropsWithRef<"div">, Spread> & {
  as?: ElementType;
  /** How the items line up across the row. */
  align?: keyof typeof alignments;
  /** The gap between neighbours, any length. */
  space?: string;
} & {
  /** How the items spread along the row: one flag at most. */
  [spread in Spread]?: boolean;
};

const getSpread = (flags: Record<Spread, boolean>): string => {
  // Keeps the pairs whose flag is true: `between` alone leaves [["between", "space-between"]], and
  // a flag passed as false counts as absent.
  const chosen = Object.entries(spreads).filter(([name]) => flags[name as Spread]);
  if (chosen.length > 1) {
    throw new Error("Cluster expects only one layout flag to be provided at a time");
  }
  // Without a flag the list is empty, and the items gather at the start.
  return chosen[0]?.[1] ?? spreads.start;
};

/** A row of items with even gaps. */
export const Cluster = ({
  as: Element = "div",
  align = "center",
  space = "1rem",
  start = false,
  center = false,
  end = false,
  between = false,
  around = false,
  even = false,
  className,
  ...props
}: ClusterProps) => {
  const layout = kitStyleSheet.css({
    display: "flex",
    alignItems: alignments[align],
    justifyContent: getSpread({ start, center, end, between, around, even }),
    gap: space,
    [largeText]: { flexWrap: "wrap" },
  });
  return <Element {...props} className={cx(layout, className)} />;
};
