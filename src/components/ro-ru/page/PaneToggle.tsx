import { Button } from "@/components/ro-ru/button";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { Tooltip } from "@/components/ro-ru/popover";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

const { toggle } = kitStyleSheet.create({
  toggle: {
    boxSizing: "border-box",
    display: "inline-flex",
    justifyContent: "center",
    width: Spacing.xxlarge,
    height: Spacing.xxlarge,
    padding: 0,
    backgroundColor: UIColors.white,
    ":hover": { backgroundColor: GreyColors.smoke97, color: UIColors.primary },
    "@media print": { display: "none" },
  },
});

type PaneToggleProps = { collapsed: boolean; onClick: () => void; tooltip?: string };

/** The chevron that collapses and expands a pane. */
export const PaneToggle = ({ collapsed, onClick, tooltip }: PaneToggleProps) => {
  const message = tooltip || (collapsed ? "Expand" : "Collapse");
  return (
    <Tooltip message={message}>
      <Button
        hollow
        size="rg"
        icon={collapsed ? "chevronRight" : "chevronDown"}
        aria-expanded={!collapsed}
        aria-label={message}
        className={kitStyleSheet.css(toggle)}
        onClick={onClick}
      />
    </Tooltip>
  );
};
