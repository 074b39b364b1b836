/*
 * Marks the fields of a view that failed a check: the `.control-group` around a field gets the
 * class `error`, and the help elements in it get the message. Old marks go first, so a call leaves
 * just the errors it was given.
 */
import type { View } from "@/model/base";

/** Takes every message away. */
export const clearFieldErrors = (view: View): void => {
  for (const group of view.find(".control-group")) group.classList.remove("error");
  for (const help of view.find(".js-help-inline")) help.textContent = "";
};

/** Shows each message beside its field and brings the first one into sight. */
export const showFieldErrors = (view: View, errors: Record<string, string>): void => {
  clearFieldErrors(view);
  for (const [name, message] of Object.entries(errors)) {
    for (const field of view.find("[name]")) {
      // Comparing in code, not in a selector, lets a name such as `items[0]` match without
      // escaping.
      if (field.getAttribute("name") !== name) continue;
      const group = field.closest(".control-group");
      group?.classList.add("error");
      for (const help of group?.querySelectorAll(".js-help-inline") ?? []) {
        help.textContent = message || "Please correct this field";
      }
    }
  }
  view.find(".error")[0]?.scrollIntoView({ behavior: "smooth", block: "center" });
};
