import { type KeyboardEvent, type RefObject, useLayoutEffect, useState } from "react";

const controls = "a[href], button, input, select, textarea, [tabindex]";

const clickOnKey = (event: KeyboardEvent<HTMLElement>) => {
  if (event.target !== event.currentTarget || !["Enter", " "].includes(event.key)) return;
  event.preventDefault();
  event.currentTarget.click();
};

const asButton = { role: "button", tabIndex: 0, onKeyDown: clickOnKey };

/** Gives the focus back to what opened a panel. */
export const focusTrigger = (trigger: HTMLElement | null) => {
  const control = trigger?.matches(controls) ? trigger : trigger?.querySelector(controls);
  if (control instanceof HTMLElement) control.focus();
};

/** What makes a trigger without a control of its own one for keyboard and screen reader. */
export const useTriggerRole = (trigger: RefObject<HTMLElement | null>) => {
  const [needsRole, setNeedsRole] = useState(false);
  useLayoutEffect(() => setNeedsRole(!trigger.current?.querySelector(controls)));
  return needsRole ? asButton : undefined;
};
