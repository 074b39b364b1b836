/*
 * Joins a text input to a list of options, with the state and rules of both kept in
 * useAutoComplete. Typing, keys and blur go from the input to the hook, which returns the options
 * that fit, the highlighted position and a name that could be created. AutoCompleteList draws
 * these and sends a pressed item back to the hook's select or create. The value belongs to the
 * owner, who has to pass the new one in after onSelect for the input to show it.
 */
import { cx } from "@emotion/css";
import { useId } from "react";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { BorderRadius, Borders, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { AutoCompleteList } from "./AutoCompleteList";
import {
  type AutoCompleteOption,
  type AutoCompleteSettings,
  useAutoComplete,
} from "./useAutoComplete";

interface AutoCompleteProps<Option extends AutoCompleteOption>
  extends AutoCompleteSettings<Option> {
  name?: string;
  /** The input gets this class. */
  className?: string;
  placeholder?: string;
}

/**
 * The box is positioned so that the results hang right below the input, over what follows. The
 * result list is positioned too, because bringIntoView reads the offsets of its items relative to
 * it.
 */
const { box } = kitStyleSheet.create({
  box: {
    position: "relative",
    "> input": {
      border: `1px solid ${GreyColors.smoke80}`,
      borderRadius: BorderRadius.small,
      height: "2.5rem",
      padding: `0 ${Spacing.small}`,
      width: "100%",
    },
    ".results": {
      backgroundColor: UIColors.white,
      border: Borders.regular,
      borderRadius: BorderRadius.small,
      boxShadow: `0 4px 10px ${UIColors.shadowTwo}`,
      left: 0,
      position: "absolute",
      right: 0,
      top: "100%",
      zIndex: 1,
    },
    ".hide": { display: "none" },
    ".result-list": { maxHeight: "15rem", overflowY: "auto", position: "relative" },
    ".result": { cursor: "pointer", padding: `${Spacing.xsmall} ${Spacing.small}` },
    ".result:hover, .highlighted": { backgroundColor: GreyColors.smoke96 },
    ".selected": { color: UIColors.primary, fontWeight: Typography.weights.medium },
  },
});

/** A text input that completes what is typed to one of its options. */
export const AutoComplete = <Option extends AutoCompleteOption>({
  name = "autocomplete-input",
  className = "",
  placeholder,
  ...settings
}: AutoCompleteProps<Option>) => {
  const { value = "" } = settings;
  const state = useAutoComplete(settings);
  const { highlighted, isOpen, listed, newName, typed } = state;
  // Ties the input to its list for assistive technology: the highlighted item's id is this one
  // with its position added, and AutoCompleteList must build it the same way.
  const listId = useId();
  // A value that is a list of options has no single text, so the input is then empty until
  // something is typed.
  const text = typeof value === "string" ? value : "";
  // A text is matched by name, but a list by identity: an equal copy of an option doesn't count as
  // selected.
  const isSelected = (option: Option) =>
    typeof value === "string" ? option.name === value : value.includes(option);

  // The typed text wins over the value even when it is empty, since only null falls through;
  // otherwise an emptied input would refill at once. The list stays mounted while closed, as long
  // as it has something to offer, and is only hidden.
  return (
    <div className={cx("gz-autocomplete", kitStyleSheet.css(box))}>
      <input
        type="text"
        role="combobox"
        aria-activedescendant={isOpen ? `${listId}-${highlighted}` : undefined}
        aria-controls={listId}
        aria-expanded={isOpen}
        autoComplete="off"
        className={className}
        name={name}
        onBlur={state.leave}
        onChange={({ target }) => state.type(target.value)}
        onClick={({ currentTarget }) => currentTarget.select()}
        onKeyDown={state.pressKey}
        placeholder={placeholder}
        value={typed ?? text}
      />
      {(listed.length > 0 || newName) && (
        <AutoCompleteList
          highlighted={highlighted}
          id={listId}
          isOpen={isOpen}
          isSelected={isSelected}
          newName={newName}
          onCreate={state.create}
          onSelect={state.select}
          options={listed}
        />
      )}
    </div>
  );
};
