/*
 * Wraps the Chooser so that callers pass the id of the chosen commodity and not the whole option.
 * The id is looked up among the options, and one that matches none becomes null, which leaves the
 * list with nothing chosen. A cleared choice is dropped before it reaches the caller.
 */
import { Spacing } from "@/components/ro-ru/constants";
import { CropBadge } from "@/components/ro-ru/crop-badge";
import { Chooser } from "@/components/ro-ru/picker";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

interface CommodityOption {
  abbr: string;
  color: string;
  id: number;
  label: string;
}

interface CommoditySelectProps {
  id?: string;
  name?: string;
  /**
   * Gets the whole option, so a handler that needs only its id fits here as well.
   */
  onChange: (option: CommodityOption) => void;
  options: readonly CommodityOption[];
  /** The id of the chosen option. */
  value?: number;
}

const { entry } = kitStyleSheet.create({
  entry: { alignItems: "center", display: "flex", gap: Spacing.small },
});

/** Chooses one of a few commodities, each with its badge. */
export const CommoditySelect = ({ id, name, onChange, options, value }: CommoditySelectProps) => (
  <Chooser
    aria-label="Commodity"
    formatOptionLabel={({ abbr, color, label }) => (
      <span className={kitStyleSheet.css(entry)}>
        <CropBadge abbr={abbr} color={color} size={28} />
        {label}
      </span>
    )}
    getOptionValue={(option) => String(option.id)}
    inputId={id}
    isSearchable={false}
    name={name}
    onChange={(option) => option && onChange(option)}
    options={options}
    value={options.find((option) => option.id === value) ?? null}
  />
);
