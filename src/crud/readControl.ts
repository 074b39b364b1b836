/**
 * Turns a form control's event into a name and a value fit for a record, with a type that follows
 * the kind of input.
 */
const truths: Record<string, boolean> = { true: true, false: false };

const readInput = ({ type, checked, value }: HTMLInputElement) => {
  if (type === "checkbox") return checked;
  if (type === "radio") return truths[value] ?? value.trim();
  // An empty field gives "" and not 0, because 0 is falsy; "12" gives 12, and "abc" stays text.
  if (type === "number" || type === "hidden") return Number(value) || value.trim();
  return value;
};

/** Name and value of the form control that raised the event; nothing without a name. */
export const readControl = ({ target }: Event): [name: string, value: unknown] | undefined => {
  const isControl =
    target instanceof HTMLInputElement ||
    target instanceof HTMLSelectElement ||
    target instanceof HTMLTextAreaElement ||
    target instanceof HTMLButtonElement;
  if (!isControl || !target.name) return undefined;
  return [target.name, target instanceof HTMLInputElement ? readInput(target) : target.value];
};
