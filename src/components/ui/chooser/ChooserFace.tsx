/*
 * Shows the chosen text as a plain span when read-only, and otherwise as a button that tells
 * whether the list is open. An empty text gives way to the placeholder, or to "No" and the label
 * when the chooser is read-only or disabled.
 */
import { cx } from "@emotion/css";
import type { CSSProperties } from "react";

interface ChooserFaceProps {
  className?: string;
  disabled?: boolean;
  displayValue?: boolean;
  id?: string;
  isOpen: boolean;
  label: string;
  name?: string;
  onClick: () => void;
  placeholder?: string;
  readOnly?: boolean;
  style?: CSSProperties;
  /** What is chosen. */
  text: string;
}

/** The chooser's own button; a plain text where nothing can be changed. */
export const ChooserFace = ({
  className = "btn btn-transparent",
  disabled = false,
  displayValue = true,
  id,
  isOpen,
  label,
  name,
  onClick,
  placeholder = "Choose an item...",
  readOnly = false,
  style,
  text,
}: ChooserFaceProps) => {
  const isEmpty = !text && displayValue && "chooser-placeholder";
  // Without a name the attribute is undefined, and React leaves it out.
  const shared = { id, style, "data-qa-id": name && `chooser-${name}` };
  if (readOnly) {
    return (
      <span {...shared} className={cx("entity-name", isEmpty)}>
        {text || `No ${label}`}
      </span>
    );
  }
  // Its type keeps a click from submitting a form around it.
  return (
    <button
      {...shared}
      type="button"
      aria-expanded={isOpen}
      aria-haspopup="listbox"
      className={cx(className, isEmpty)}
      disabled={disabled}
      onClick={onClick}
    >
      {text || (disabled ? `No ${label}` : placeholder)}
    </button>
  );
};
