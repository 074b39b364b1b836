import { type RefObject, useId, useLayoutEffect } from "react";

const controls = "input:not([type=hidden]), select, textarea";

type Control = HTMLInputElement | HTMLSelectElement | HTMLTextAreaElement;

/**
 * Binds a row's label to the first control without one, where the screen named none: a click on it
 * focuses the control, and the control has a name for screen readers.
 */
export const useLabelBinding = (row: RefObject<HTMLElement | null>) => {
  const id = useId();

  useLayoutEffect(() => {
    const labels = [...(row.current?.querySelectorAll("label") ?? [])];
    const label = labels.find(({ control }) => !control);
    if (!label) return;
    const candidates = [...(row.current?.querySelectorAll<Control>(controls) ?? [])];
    const control = candidates.find(({ labels }) => !labels?.length);
    if (!control) return;
    control.id ||= id;
    label.htmlFor = control.id;
  });
};
