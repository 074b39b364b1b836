import { cx } from "@emotion/css";
import type { ComponentPropsWithRef } from "react";
import { Variables } from "@/components/ro-ru/constants";
import { kitStyleSheet, type StyleRule } from "@/components/ro-ru/styles/kitStyleSheet";

const { breakpoints, gridSize, gutterWidth, mediaQuery } = Variables.gridTheme;
const breakpointNames = ["xs", "sm", "md", "lg"] as const;
type Breakpoint = (typeof breakpointNames)[number];

/** So many of twelve columns; `true` shares the row equally, 0 hides the column. */
type Span = number | true;

type ColProps = Omit<ComponentPropsWithRef<"div">, Breakpoint> & {
  /** Each span holds from its breakpoint's width upwards. */
  [name in Breakpoint]?: Span;
};

const { column } = kitStyleSheet.create({
  column: {
    boxSizing: "border-box",
    flex: "0 0 auto",
    paddingLeft: `${gutterWidth / 2}rem`,
    paddingRight: `${gutterWidth / 2}rem`,
  },
});

const spanStyle = (span: Span): StyleRule => {
  if (span === 0) return { display: "none" };
  if (span === true) return { display: "block", flex: "1 1 0", minWidth: 0, maxWidth: "100%" };
  const width = `${(span / gridSize) * 100}%`;
  return { display: "block", flex: "0 0 auto", flexBasis: width, maxWidth: width };
};

const spanRule = (name: Breakpoint, span: Span | undefined): StyleRule | undefined => {
  if (span === undefined) return undefined;
  if (name === "xs") return spanStyle(span);
  return { [`@media ${mediaQuery} and (min-width: ${breakpoints[name]}em)`]: spanStyle(span) };
};

/** A column of a grid row: the whole row unless spans say otherwise. */
export const Col = ({ className, xs = gridSize, sm, md, lg, ...props }: ColProps) => {
  const spans = { xs, sm, md, lg };
  const rules = breakpointNames.map((name) => spanRule(name, spans[name]));
  return <div {...props} className={cx(kitStyleSheet.css(column, ...rules), className)} />;
};
