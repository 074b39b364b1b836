import { confirm } from "@/ui/dialogs";

/** Asks those who leave a changed form. Rejects when they want to stay. */
export const askToDiscard = () =>
  confirm({
    title: "Discard Changes?",
    message: "Changes you made will not be saved.",
    confirm: "Yes, Discard Changes",
    cancel: "Keep Editing",
  });
