/*
 * Gives the names of the chosen options, or with hideValue their number: "1 field", "2 fields". No
 * choice gives an empty text.
 */
import { singular } from "pluralize";
import type { ChooserOptionProps } from "./sections";

interface ChosenTextOptions {
  count: number;
  selected: ChooserOptionProps[];
  hideValue: boolean;
  label: string;
}

/** What a chooser says of its value. */
export const getChosenText = ({ count, selected, hideValue, label }: ChosenTextOptions): string => {
  // The count comes from the value, so it includes values that no option has.
  if (hideValue && count) return `${count} ${count === 1 ? singular(label) : label}`;
  return selected
    .map(({ children }) => children)
    .filter(Boolean)
    .join(", ");
};
