import { memoize } from "lodash-es";
import { addIrregularRule, singular } from "pluralize";
import type { LegacyUnit } from "./LegacyUnit";
import { UNITS } from "./UNITS";

let units = UNITS;

const find = memoize((text: string): LegacyUnit | undefined => {
  // Registered pairs lose the case of "mL", so the text as it stands counts too.
  const symbols = [text, singular(text)];
  const legacyNames = [text, ...symbols.map((symbol) => symbol.toLowerCase())];
  return units.find(
    ({ symbol, legacy }) => symbols.includes(symbol) || (legacy && legacyNames.includes(legacy)),
  );
});

/** Puts the server's list in place of the one in force; an empty one changes nothing. */
export const setUnits = (list: readonly LegacyUnit[]) => {
  if (!list.length) return;
  units = list;
  find.cache.clear?.();
  for (const { name, name_plural, symbol, symbol_plural } of list) {
    addIrregularRule(name, name_plural);
    addIrregularRule(symbol, symbol_plural);
  }
};

/** The unit of this symbol, in the singular or plural, or of this older name. */
export const get = (text?: string | null): LegacyUnit => {
  const unit = text ? find(text) : undefined;
  if (!unit) throw new Error(`Unit '${text}' not found.`);
  return unit;
};

/** The kinds of units, in the table's order. */
export const getUnitTypes = (): string[] => [...new Set(units.map(({ type }) => type))];
