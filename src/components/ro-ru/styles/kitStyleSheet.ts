import { css as toClassName } from "@emotion/css";
import type { CSSObject } from "@emotion/serialize";

/** A style object; keys may also be ":hover", "@media …" or "> child". */
export type StyleRule = CSSObject;
export type StyleInput = StyleRule | false | null | undefined | "" | 0;

const withChildSelectors = (rule: StyleRule): StyleRule =>
  Object.fromEntries(
    Object.entries(rule).map(([key, value]) => {
      const nested =
        value && typeof value === "object" && !Array.isArray(value)
          ? withChildSelectors(value as StyleRule)
          : value;
      return [key.startsWith(">") ? `& > ${key.slice(1).trim()}` : key, nested];
    }),
  );

/** Names style rules, so that a component's rules can be combined by name. */
const create = <Name extends string>(rules: Record<Name, StyleRule>): Record<Name, StyleRule> => {
  const named = {} as Record<Name, StyleRule>;
  for (const name of Object.keys(rules) as Name[]) named[name] = withChildSelectors(rules[name]);
  return named;
};

/** One class name for any number of rules: empty ones are skipped, later ones win. */
const css = (...rules: StyleInput[]): string =>
  toClassName(...rules.filter((rule): rule is StyleRule => Boolean(rule)));

export const kitStyleSheet = { create, css };
