/*
 * Draws the button that shows and switches a pane's state, with one text as both its tooltip and
 * its accessible name. It holds no state itself.
 */
import { Button, popoverButtonStyles } from "@/components/ro-ru/button";
import { Tooltip } from "@/components/ro-ru/popover";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const { toggle } = kitStyleSheet.create({ toggle: { "@media print": { display: "none" } } });

type PaneToggleProps = { collapsed: boolean; onClick: () => void; tooltip?: string };

/** The chevron that collapses and expands a pane. */
export const PaneToggle = ({ collapsed, onClick, tooltip }: PaneToggleProps) => {
  // The text names what a click will do, while the icon and `aria-expanded` tell the present
  // state: collapsed gives "Expand", a chevron to the right and false.
  const message = tooltip || (collapsed ? "Expand" : "Collapse");
  return (
    <Tooltip message={message}>
      <Button
        hollow
        size="rg"
        icon={collapsed ? "chevronRight" : "chevronDown"}
        aria-expanded={!collapsed}
        aria-label={message}
        className={kitStyleSheet.css(popoverButtonStyles.trigger, toggle)}
        onClick={onClick}
      />
    </Tooltip>
  );
};
