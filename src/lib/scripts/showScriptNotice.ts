const messages = {
  waiting: "Waiting for the connection, to load the next part of Graindel Zuvu…",
  reload:
    "A part of Graindel Zuvu could not be loaded. Save what you have typed, then load the page again.",
} as const;

type Need = keyof typeof messages;

const shown = new Map<Need, { element: HTMLElement; count: number }>();

const draw = (need: Need) => {
  const element = document.createElement("div");
  element.className = "script-notice";
  element.setAttribute("role", "status");
  element.append(messages[need]);
  if (need === "reload") {
    const button = document.createElement("button");
    button.className = "btn btn-blue";
    button.textContent = "Reload";
    button.addEventListener("click", () => window.location.reload());
    element.append(button);
  }
  document.body.append(element);
  return element;
};

/**
 * Tells, beside the page, why a part of it doesn't come. Returns what takes the notice away. It draws
 * by itself, since the components that others use may be what is missing.
 */
export const showScriptNotice = (need: Need): (() => void) => {
  const notice = shown.get(need) ?? { element: draw(need), count: 0 };
  notice.count += 1;
  shown.set(need, notice);
  return () => {
    notice.count -= 1;
    if (notice.count > 0) return;
    notice.element.remove();
    shown.delete(need);
  };
};
