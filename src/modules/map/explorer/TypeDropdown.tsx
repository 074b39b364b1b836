import { FlatDropdown, TypeOption } from "@/components/ui/dropdown";
import { type LayerRecord, type LayerType, types } from "./layerTypes";

interface TypeDropdownProps {
  value: LayerType;
  /** All of that type. */
  layers: readonly LayerRecord[];
  onChange: (type: LayerType) => void;
}

/** Chooses what the map shows of the field. */
export const TypeDropdown = ({ value, layers, onChange }: TypeDropdownProps) => (
  <FlatDropdown
    id="fde-type-button"
    hasMultiControl={value.value === "imagery"}
    icon={value.icon}
    text={value.text}
  >
    {types.map((type) => (
      <TypeOption
        key={type.value}
        description={type === value && !layers.length ? type.placeholder : undefined}
        icon={type.icon}
        onClick={() => onChange(type)}
        selected={value.value}
        text={type.text}
        value={type.value}
      />
    ))}
  </FlatDropdown>
);
