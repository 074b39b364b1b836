/*
 * Shows one button for each display mode and reports the mode of the one clicked. The current mode
 * belongs to the parent, so a click changes nothing here until a new viewType comes back.
 */
import { Button } from "@/components/ro-ru/button";
import { FormGroup } from "@/components/ro-ru/form";
import type { IconName } from "@/components/ro-ru/icon";
import { Cluster } from "@/components/ro-ru/page";

interface DisplayModeProps {
  viewType: string;
  onChange: (viewType: string) => void;
}

const modes: { viewType: string; icon: IconName; label: string }[] = [
  { viewType: "cards", icon: "cardsLayout", label: "Standard" },
  { viewType: "list", icon: "listLayout", label: "Compact" },
];

/** The row of the filter dialog that chooses between cards and rows. */
export const DisplayMode = ({ viewType, onChange }: DisplayModeProps) => (
  <FormGroup label="Display mode">
    <Cluster space="0.5rem">
      {modes.map(({ icon, label, viewType: value }) => {
        // At most one button is pressed; a viewType that isn't among the modes leaves both hollow.
        // Clicking the selected button still calls onChange with the same value.
        const isSelected = value === viewType;
        return (
          <Button
            key={value}
            aria-pressed={isSelected}
            color={isSelected ? "primary" : "default"}
            hollow={!isSelected}
            icon={icon}
            onClick={() => onChange(value)}
          >
            {label}
          </Button>
        );
      })}
    </Cluster>
  </FormGroup>
);
