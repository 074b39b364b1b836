/*
 * Sorts the properties of an element into CSS and everything else. Spacing names are looked up in
 * a table and may set two style properties, plain names pass unchanged, and what remains is
 * returned as rest. The types are derived from the same two constants, so the names accepted and
 * the names sorted stay in step.
 */
import type { CSSObject } from "@emotion/react";

/** Short and older names for spacing, and the style properties behind them. */
const spacing = {
  gridGap: ["gap"],
  m: ["margin"],
  mt: ["marginTop"],
  mr: ["marginRight"],
  mb: ["marginBottom"],
  ml: ["marginLeft"],
  mx: ["marginLeft", "marginRight"],
  my: ["marginTop", "marginBottom"],
  p: ["padding"],
  pt: ["paddingTop"],
  pr: ["paddingRight"],
  pb: ["paddingBottom"],
  pl: ["paddingLeft"],
  px: ["paddingLeft", "paddingRight"],
  py: ["paddingTop", "paddingBottom"],
} as const;

const plain = [
  "alignItems",
  "alignSelf",
  "display",
  "flex",
  "flexDirection",
  "flexWrap",
  "gap",
  "height",
  "justifyContent",
  "maxHeight",
  "maxWidth",
  "minHeight",
  "minWidth",
  "width",
] as const;

type SpacingName = keyof typeof spacing;
type PlainName = (typeof plain)[number];

export type LayoutProps = Partial<Record<SpacingName, string | number>> &
  Pick<CSSObject, PlainName>;

/**
 * Looks at own keys only, so a property called "constructor" isn't taken for spacing.
 */
const isSpacing = (name: string): name is SpacingName => Object.hasOwn(spacing, name);
const isPlain = (name: string): boolean => (plain as readonly string[]).includes(name);

/** Parts properties into the style that the layout ones ask for and the rest, for the element. */
export const splitLayoutProps = (props: Record<string, unknown>) => {
  const style: Record<string, unknown> = {};
  const rest: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(props)) {
    // px="1rem" sets paddingLeft and paddingRight. Properties apply in their given order, so of pl
    // and px the later one wins.
    if (isSpacing(name)) for (const property of spacing[name]) style[property] = value;
    else if (isPlain(name)) style[name] = value;
    else rest[name] = value;
  }
  return { style: style as CSSObject, rest };
};
