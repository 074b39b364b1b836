/*
 * Draws the filtered sections as a listbox, with labelled ones as groups and the others as bare
 * options. It keeps no state: the focused option is found by comparing objects, the chosen ones by
 * asking isSelected, and a click hands the whole option back.
 */
import { cx } from "@emotion/css";
import { ChooserGroup } from "./ChooserGroup";
import { ChooserOption } from "./ChooserOption";
import type { ChooserOptionProps, Section } from "./sections";

interface ChooserResultsProps {
  id: string;
  sections: Section[];
  focused?: ChooserOptionProps;
  hasIcons: boolean;
  isMultiple: boolean;
  isSelected: (option: ChooserOptionProps) => boolean;
  onChoose: (option: ChooserOptionProps) => void;
}

/** What can be chosen. The focused option has the list's id with "-focused" behind it. */
export const ChooserResults = ({
  id,
  sections,
  focused,
  hasIcons,
  isMultiple,
  isSelected,
  onChoose,
}: ChooserResultsProps) => {
  // The option's own properties come first, so they can't replace the id and the states set here.
  // The value is the key, so it must not occur twice in a section.
  const drawOption = (option: ChooserOptionProps) => (
    <ChooserOption
      key={option.value}
      {...option}
      id={option === focused ? `${id}-focused` : undefined}
      isFocused={option === focused}
      isSelected={isSelected(option)}
      onClick={() => onChoose(option)}
    />
  );

  // The filter has dropped sections without a match, so an empty list of sections means no
  // results. Group labels serve as keys and must differ.
  return (
    <div
      id={id}
      role="listbox"
      aria-multiselectable={isMultiple}
      className={cx("result-list", { "with-images": hasIcons })}
      // The filter keeps the focus.
      onMouseDown={(event) => event.preventDefault()}
    >
      {sections.map(({ label, options }) =>
        label === undefined ? (
          options.map(drawOption)
        ) : (
          <ChooserGroup key={`group ${label}`} label={label}>
            {options.map(drawOption)}
          </ChooserGroup>
        ),
      )}
      {sections.length === 0 && <div className="empty">no results</div>}
    </div>
  );
};
