/*
 * Draws the open list of a chooser into the dialog element and runs it from a single text input.
 * The typed text filters the sections, and the index counts through the options that are left,
 * across group borders, so the keys, the highlight and the active descendant all mean the same
 * option. A choice or an addition is only reported; whether the menu closes after it is up to the
 * owner.
 */
import { cx } from "@emotion/css";
import { type KeyboardEvent, type RefObject, useEffect, useId, useRef, useState } from "react";
import { createPortal } from "react-dom";
import { Button } from "@/components/ro-ru/button";
import { withOwnClicks } from "@/components/ro-ru/clickable";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { getDialogElement } from "@/lib/dialog";
import { ChooserResults } from "./ChooserResults";
import { chooserMenu } from "./chooserMenuStyle";
import { type ChooserOptionProps, filterSections, type Section } from "./sections";
import { useFloatingMenu } from "./useFloatingMenu";

interface ChooserMenuProps {
  trigger: RefObject<HTMLElement | null>;
  sections: Section[];
  hasIcons: boolean;
  isMultiple: boolean;
  isSelected: (option: ChooserOptionProps) => boolean;
  /** Gets the typed text. */
  onAdd?: (text: string) => void;
  onChoose: (option: ChooserOptionProps) => void;
  onClose: () => void;
}

/**
 * The index while no option is focused, one step above the first.
 */
const NOTHING = -1;

/** The list of a chooser, with a text that filters it and takes the keys. */
export const ChooserMenu = ({
  trigger,
  sections,
  onAdd,
  onChoose,
  onClose,
  ...list
}: ChooserMenuProps) => {
  const menu = useRef<HTMLDivElement>(null);
  const input = useRef<HTMLInputElement>(null);
  // A ref will do, as nothing drawn depends on it.
  const isEntering = useRef(false);
  const [text, setText] = useState("");
  const [index, setIndex] = useState(NOTHING);
  const listId = useId();
  const results = filterSections(sections, text);
  // Filtering keeps the option objects themselves, so ChooserResults can find the focused one by
  // identity.
  const options = results.flatMap((section) => section.options);
  useFloatingMenu({ trigger, menu, onClose });
  useEffect(() => input.current?.focus({ preventScroll: true }), []);

  const enter = () => {
    // At -1 this takes the first option. The text goes to onAdd only when the list is empty, so
    // Enter doesn't add while something still matches.
    const option = options[Math.max(index, 0)];
    if (option) onChoose(option);
    else if (options.length === 0) onAdd?.(text);
  };

  const pressKey = (event: KeyboardEvent) => {
    const { key } = event;
    // The arrows would otherwise move the caret within the text.
    if (key === "ArrowUp" || key === "ArrowDown") event.preventDefault();
    // Up from the first option leaves none focused. Down stops at the last: of three options, 2
    // stays 2, and an empty list keeps the index at -1.
    if (key === "ArrowUp") setIndex(Math.max(index - 1, NOTHING));
    if (key === "ArrowDown") setIndex(Math.min(index + 1, options.length - 1));
    if (key === "Escape") onClose();
    // Pressing another key before Enter is released calls the Enter off.
    isEntering.current = key === "Enter";
  };
  const releaseKey = ({ key }: KeyboardEvent) => {
    // The press may have opened the menu, and counts for nothing then.
    if (key === "Enter" && isEntering.current) enter();
    isEntering.current = false;
  };

  return createPortal(
    <div
      ref={menu}
      tabIndex={-1}
      className={cx("gz-chooser-menu", kitStyleSheet.css(chooserMenu))}
      {...withOwnClicks}
    >
      <div className="filter">
        <img src="/images/icons/search.svg" alt="" />
        <input
          ref={input}
          role="combobox"
          aria-activedescendant={options[index] && `${listId}-focused`}
          aria-controls={listId}
          aria-expanded
          aria-label="Filter"
          autoComplete="off"
          onChange={({ target }) => setText(target.value)}
          onKeyDown={pressKey}
          onKeyUp={releaseKey}
          placeholder="type to filter..."
          value={text}
        />
        {text && (
          <button
            type="button"
            title="Clear"
            onClick={() => {
              // This button goes away with the text, so the input takes the focus back and goes on
              // hearing the keys.
              setText("");
              input.current?.focus();
            }}
          >
            ×
          </button>
        )}
      </div>
      <div className="tabs" />
      <ChooserResults
        {...list}
        id={listId}
        focused={options[index]}
        onChoose={onChoose}
        sections={results}
      />
      {onAdd && (
        <Button className="js-add" color="white" display="block" onClick={() => onAdd(text)}>
          Add&nbsp;{text ? `"${text}"` : "new"}
        </Button>
      )}
    </div>,
    getDialogElement(),
  );
};
