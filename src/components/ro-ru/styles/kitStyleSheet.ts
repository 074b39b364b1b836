import { css as toClassName } from "@emotion/css";
import type { CSSObject } from "@emotion/react";

/** A style object; keys may also be ":hover", "@media …" or "> child". */
export type StyleRule = CSSObject;
export type StyleInput = StyleRule | false | null | undefined | "" | 0;

const isNested = (value: unknown): value is StyleRule =>
  typeof value === "object" && value !== null && !Array.isArray(value);

const withChildSelectors = (rule: StyleRule): StyleRule =>
  Object.fromEntries(
    Object.entries(rule).map(([key, value]) => [
      key.startsWith(">") ? `& > ${key.slice(1).trim()}` : key,
      isNested(value) ? withChildSelectors(value) : value,
    ]),
  );

/** Names style rules, so that a component's rules can be combined by name. */
const create = <Name extends string>(rules: Record<Name, StyleRule>): Record<Name, StyleRule> => {
  const named = {} as Record<Name, StyleRule>;
  for (const name of Object.keys(rules) as Name[]) named[name] = withChildSelectors(rules[name]);
  return named;
};

const nestedLast = ([, first]: [string, unknown], [, second]: [string, unknown]) =>
  Number(isNested(first)) - Number(isNested(second));

/** Nested rules come last, so that a later plain property doesn't undo an earlier media query. */
const merge = (rules: StyleRule[]): StyleRule => {
  const merged: StyleRule = {};
  for (const rule of rules) {
    for (const [key, value] of Object.entries(rule)) {
      const earlier = merged[key];
      if (isNested(value)) {
        merged[key] = isNested(earlier) ? merge([earlier, value]) : value;
        continue;
      }
      // Set anew at the end: a later shorthand must also win over an earlier single side.
      delete merged[key];
      merged[key] = value;
    }
  }
  return Object.fromEntries(Object.entries(merged).sort(nestedLast));
};

/** The class of a combination of rules, reached from rule to rule. */
interface Combination {
  className?: string;
  withRule: WeakMap<StyleRule, Combination>;
}

const noRules: Combination = { withRule: new WeakMap() };

const addRule = (combination: Combination, rule: StyleRule): Combination => {
  const known = combination.withRule.get(rule);
  if (known) return known;
  const added: Combination = { withRule: new WeakMap() };
  combination.withRule.set(rule, added);
  return added;
};

/**
 * One class name for any number of rules: empty ones are skipped, later ones win. Rules are never
 * changed, so a combination is worked out once.
 */
const css = (...inputs: StyleInput[]): string => {
  const rules = inputs.filter((rule): rule is StyleRule => Boolean(rule));
  const combination = rules.reduce(addRule, noRules);
  combination.className ??= toClassName(merge(rules));
  return combination.className;
};

export const kitStyleSheet = { create, css };
