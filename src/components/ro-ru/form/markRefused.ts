import { camelCase } from "lodash-es";

const words: Record<string, string> = {
  invalid: "Please correct this field",
  lines: "A pricing line is delivered outside of these dates",
  max: "This number is too large",
  "max-length": "This is too long",
};

const controls = "input:not([type=hidden]), select, textarea";

/** What a row hears when the server has refused its value. */
export const REFUSED = "refusedvalue";

/** A form may call a value otherwise than the server. Then the longest line is the one that is too long. */
const findControl = (fields: readonly HTMLInputElement[], name: string, reason: string) => {
  const named = fields.filter(
    (field) => camelCase(field.name.split(".").at(-1)) === camelCase(name),
  );
  const lines = fields.filter(({ type }) => type === "text");
  const candidates = reason === "max-length" && !named.length ? lines : named;
  return candidates.reduce<HTMLInputElement | undefined>(
    (longest, field) => (longest && longest.value.length >= field.value.length ? longest : field),
    undefined,
  );
};

/** Tells the rows inside which of their values the server has refused, and why. Gives the names of those. */
export const markRefused = (area: Element, faults: Record<string, string>): string[] => {
  const fields = [...area.querySelectorAll<HTMLInputElement>(controls)];
  return Object.entries(faults).flatMap(([name, reason]) => {
    const detail = words[reason];
    const control = detail && findControl(fields, name, reason);
    if (!control) return [];
    control.dispatchEvent(new CustomEvent(REFUSED, { bubbles: true, detail }));
    return name;
  });
};
