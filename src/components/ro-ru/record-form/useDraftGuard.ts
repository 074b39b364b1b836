import { useState } from "react";
import { useLeaveGuard } from "@/hooks/useLeaveGuard";
import { askToDiscard } from "./askToDiscard";

/**
 * Asks before "Back" drops what was typed, as on a phone a form fills the screen. Any change of the form
 * makes another draft. `giveUp` ends a save that is still under way. `RecordForm` does so by itself.
 */
export const useDraftGuard = (draft: object, giveUp?: () => void): void => {
  const [opened] = useState(draft);
  useLeaveGuard(draft !== opened, askToDiscard, giveUp);
};
