import { cx } from "@emotion/css";
import type { KeyboardEvent } from "react";
import { keepEvent } from "@/components/ro-ru/clickable";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import type { TagOption } from "./tagOptions";
import { tagStyles } from "./tagStyles";

interface TagProps {
  isMulti: boolean;
  isSelected: boolean;
  name: string;
  onClick: () => void;
  option: TagOption;
}

/** One choice of a group, drawn as a button. */
export const Tag = ({ isMulti, isSelected, name, onClick, option }: TagProps) => {
  const { css } = kitStyleSheet;
  const { label, prefix: Prefix, value } = option;

  /** Browsers ignore the key on a chosen radio, which it clears here as a click does. */
  const clearBySpace = (event: KeyboardEvent) => {
    if (event.key !== " " || isMulti || !isSelected) return;
    event.preventDefault();
    onClick();
  };

  return (
    <label
      className={cx(
        css(tagStyles.tag, isSelected && tagStyles.selected),
        isSelected && "chosen-tag",
      )}
    >
      {Prefix && <Prefix isSelected={isSelected} />}
      <input
        checked={isSelected}
        className={css(tagStyles.input)}
        name={name}
        // The group reports its choice by itself; a form would take this for a text of that name.
        onChange={keepEvent}
        // A click on a chosen radio is no change, but clears the choice.
        onClick={onClick}
        onKeyDown={clearBySpace}
        readOnly
        type={isMulti ? "checkbox" : "radio"}
        value={value}
      />
      {label}
    </label>
  );
};
