/*
 * Joins a main button and a chevron button into one control, with a list of options that opens
 * beside the chevron. The open state lives here, and DropdownList exists in the page only while it
 * is true. Keys pressed on either button or in the list bubble up to the wrapping element, which
 * moves the focus on arrows and closes on Escape. Choosing an option closes the list first, unless
 * closeOnSelect is false, and then reports the option.
 */
import { mapValues } from "lodash-es";
import { type KeyboardEvent, type MouseEvent, type ReactNode, useRef, useState } from "react";
import { withOwnClicks } from "@/components/ro-ru/clickable";
import {
  focusTrigger,
  moveByArrows,
  type Placement,
  useClosingClick,
} from "@/components/ro-ru/popover";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { scaleLightness } from "@/lib/colors";
import { Button, type ButtonProps } from "./Button";
import { COLOR } from "./buttonStyles";
import { DropdownList, dropdownRow } from "./DropdownList";

interface DropdownOption {
  text?: string;
  /** Shown when there is no text. */
  label?: string;
}

interface DropdownButtonProps<Option extends DropdownOption>
  extends Pick<ButtonProps, "color" | "disabled" | "onClick"> {
  /** Takes the place of the main button. */
  button?: ReactNode;
  /**
   * Has no effect when `button` is given, and neither has onClick.
   */
  buttonText?: string;
  /**
   * False keeps the list open and the focus in place, for several choices in a row.
   */
  closeOnSelect?: boolean;
  onSelect?: (option: Option) => void;
  options: readonly Option[];
  placement?: Placement;
}

/**
 * The halves lose their rounded corners where they meet, so they read as one button.
 */
const squareRight = { borderBottomRightRadius: 0, borderTopRightRadius: 0 };
const squareLeft = { borderBottomLeftRadius: 0, borderTopLeftRadius: 0 };

/**
 * Built once for each colour. The two borders at the seam are different shades of the colour's own
 * border, scaled by 0.75 and 1.25, so the line between the halves shows even on a solid ground.
 */
const stylesByColor = mapValues(COLOR, ({ border }) =>
  kitStyleSheet.create({
    pair: {
      display: "inline-flex",
      "> :first-child": {
        ...squareRight,
        borderRight: `1px solid ${scaleLightness(border, 0.75)}`,
      },
    },
    toggle: { ...squareLeft, borderLeft: `1px solid ${scaleLightness(border, 1.25)}` },
  }),
);

/** A button joined to a list of further choices. */
export const DropdownButton = <Option extends DropdownOption>({
  button,
  buttonText,
  closeOnSelect = true,
  color = "primary",
  disabled = false,
  onClick,
  onSelect,
  options,
  placement = "bottom-end",
}: DropdownButtonProps<Option>) => {
  const [isOpen, setOpen] = useState(false);
  // Wraps the chevron alone. It anchors the list and is where the focus returns.
  const trigger = useRef<HTMLDivElement>(null);
  const list = useRef<HTMLDivElement>(null);
  const styles = stylesByColor[color];

  const close = () => setOpen(false);
  useClosingClick(isOpen, close, list);

  const toggle = (event: MouseEvent) => {
    // Tells the document's listener that this click is not one beside the list.
    event.preventDefault();
    setOpen(!isOpen);
  };

  // Focus moves before the list goes: the focused option is removed with the list, and keyboard
  // users would lose their place.
  const leaveList = () => {
    focusTrigger(trigger.current);
    close();
  };

  // With the list closed, Escape passes through to whatever surrounds the button. With it open,
  // the key is used up here, so an outer handler for the same event does not close its own layer
  // too.
  const closeOnEscape = (event: KeyboardEvent) => {
    if (event.key !== "Escape" || !isOpen) return;
    event.stopPropagation();
    leaveList();
  };

  // Closing comes first, so if onSelect moves the focus elsewhere, the return to the trigger does
  // not undo it.
  const select = (option: Option) => {
    if (closeOnSelect) leaveList();
    onSelect?.(option);
  };

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: hears the keys of the buttons inside
    <div
      className={kitStyleSheet.css(styles.pair)}
      {...withOwnClicks}
      onKeyDown={(event) => moveByArrows(event, list.current)}
      onKeyUp={closeOnEscape}
    >
      {button ?? (
        <Button color={color} disabled={disabled} onClick={onClick}>
          {buttonText}
        </Button>
      )}
      <div ref={trigger} className="trigger">
        <Button
          aria-expanded={isOpen}
          aria-label="More options"
          className={kitStyleSheet.css(styles.toggle)}
          color={color}
          disabled={disabled}
          icon="chevronDown"
          onClick={toggle}
        />
      </div>
      {isOpen && (
        <DropdownList ref={list} anchor={trigger} placement={placement}>
          {options.map((option, index) => (
            <button
              key={index}
              type="button"
              className={kitStyleSheet.css(dropdownRow.row)}
              onClick={() => select(option)}
            >
              {option.text ?? option.label}
            </button>
          ))}
        </DropdownList>
      )}
    </div>
  );
};
