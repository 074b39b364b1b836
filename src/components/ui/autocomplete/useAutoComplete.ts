import { type KeyboardEvent, useState } from "react";

export interface AutoCompleteOption {
  id: number | string;
  name: string;
}

export interface AutoCompleteSettings<Option extends AutoCompleteOption> {
  options: readonly Option[];
  value?: string | readonly Option[];
  /** Gets the chosen option, or the empty text when the user has emptied the input. */
  onSelect?: (option: Option | "") => void;
  /** Gets a text that no option has. */
  onCreate?: (name: string) => void;
}

const NOTHING = -1;

/** Whether the name has the typed characters, in their order and with anything between them. */
const isLike = (name: string, typed: string) => {
  const letters = name.toLowerCase();
  let from = 0;
  return [...typed.toLowerCase()].every((letter) => {
    const at = letters.indexOf(letter, from);
    from = at + letter.length;
    return at !== NOTHING;
  });
};

/** What an autocomplete lists for the typed text, and what its keys do. */
export const useAutoComplete = <Option extends AutoCompleteOption>({
  options,
  value = "",
  onSelect,
  onCreate,
}: AutoCompleteSettings<Option>) => {
  const [isOpen, setOpen] = useState(false);
  const [highlighted, setHighlighted] = useState(0);
  /** Nothing while the user isn't typing. */
  const [typed, setTyped] = useState<string | null>(null);
  const [lastValue, setLastValue] = useState(value);
  if (value !== lastValue) {
    setLastValue(value);
    setTyped(null);
  }

  const listed = typed ? options.filter(({ name }) => isLike(name, typed)) : options;
  const known = options.find(({ name }) => name.toLowerCase() === typed?.toLowerCase());
  const newName = onCreate && typed && !known ? typed : undefined;
  const last = newName ? listed.length : listed.length - 1;

  const open = () => {
    setOpen(true);
    setHighlighted(listed.findIndex(({ name }) => name === value));
  };
  const end = () => {
    setOpen(false);
    setTyped(null);
  };
  const close = () => {
    if (typed === "") onSelect?.("");
    end();
  };
  const select = (option: Option) => {
    onSelect?.(option);
    end();
  };
  const create = () => {
    if (newName) onCreate?.(newName);
    end();
  };
  /** A whole name counts as chosen: the user goes on to the next field, or saves. */
  const leave = () => {
    if (typed && known) select(known);
    else if (newName) create();
    else close();
  };
  const type = (text: string) => {
    setTyped(text);
    setOpen(true);
    setHighlighted(text ? 0 : NOTHING);
  };

  const enter = () => {
    const option = listed[highlighted];
    if (option) select(option);
    else if (highlighted === listed.length && newName) create();
  };
  const keys: Record<string, () => void> = {
    ArrowUp: () => setHighlighted(highlighted > 0 ? highlighted - 1 : highlighted),
    ArrowDown: () => setHighlighted(Math.min(highlighted + 1, last)),
    Enter: enter,
  };
  const pressKey = (event: KeyboardEvent) => {
    if (event.key === "Escape") close();
    else if (event.key === "Tab") leave();
    else if (!isOpen) open();
    else if (keys[event.key]) {
      event.preventDefault();
      keys[event.key]();
    }
  };

  return { create, highlighted, isOpen, leave, listed, newName, pressKey, select, type, typed };
};
