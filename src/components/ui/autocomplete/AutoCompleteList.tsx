/*
 * Draws the options, and after them the item that creates a new one, and keeps the highlighted
 * item in view. It holds no state of its own: the highlight and the open state come from above,
 * and a press goes back through onSelect or onCreate.
 */
import { cx } from "@emotion/css";
import { useEffect, useRef } from "react";
import { AutoCompleteItem } from "./AutoCompleteItem";
import type { AutoCompleteOption } from "./useAutoComplete";

interface AutoCompleteListProps<Option extends AutoCompleteOption> {
  id: string;
  options: readonly Option[];
  /** The position of the option, or of the item that creates one, which keys have reached. */
  highlighted: number;
  isOpen: boolean;
  isSelected: (option: Option) => boolean;
  /** Offers to create an option of this name. */
  newName?: string;
  onCreate: () => void;
  onSelect: (option: Option) => void;
}

/**
 * Scrolls no further than needed. In a list 240 high and scrolled to 0, an item at 230 with height
 * 40 ends at 270, so the list scrolls to 30.
 */
const bringIntoView = (list: HTMLElement, item: HTMLElement) => {
  const end = item.offsetTop + item.offsetHeight;
  if (item.offsetTop < list.scrollTop) list.scrollTop = item.offsetTop;
  else if (end > list.scrollTop + list.clientHeight) list.scrollTop = end - list.clientHeight;
};

/** What fits the typed text. */
export const AutoCompleteList = <Option extends AutoCompleteOption>({
  id,
  options,
  highlighted,
  isOpen,
  isSelected,
  newName,
  onCreate,
  onSelect,
}: AutoCompleteListProps<Option>) => {
  const list = useRef<HTMLDivElement>(null);

  // A position doubles as the index of a child, so nothing else may be rendered among the items. A
  // highlight of -1 finds no child and sends the list back to its top.
  useEffect(() => {
    const item = isOpen && list.current?.children[highlighted];
    if (list.current && item instanceof HTMLElement) bringIntoView(list.current, item);
    else if (list.current) list.current.scrollTop = 0;
  }, [highlighted, isOpen]);

  // Options count from 0 and the creating item takes the next position, so after three options it
  // is 3. The hook's keys rely on the same numbering.
  const describe = (position: number) => ({
    id: `${id}-${position}`,
    isHighlighted: position === highlighted,
  });

  return (
    <div className={cx("results", { hide: !isOpen })}>
      <div ref={list} id={id} role="listbox" className="result-list">
        {options.map((option, position) => (
          <AutoCompleteItem
            key={option.id}
            {...describe(position)}
            isSelected={isSelected(option)}
            onChoose={() => onSelect(option)}
          >
            {option.name}
          </AutoCompleteItem>
        ))}
        {newName && (
          <AutoCompleteItem {...describe(options.length)} className="add-new" onChoose={onCreate}>
            {`+ "${newName}"`}
          </AutoCompleteItem>
        )}
      </div>
    </div>
  );
};
