import { FlatDropdown, TypeOption } from "@/components/ui/dropdown";
import { type LayerType, types } from "./layerTypes";

interface TypeDropdownProps {
  value: LayerType;
  /** The field has no layer of that type. */
  isEmpty: boolean;
  onChange: (type: LayerType) => void;
}

/** Chooses what the map shows of the field. */
export const TypeDropdown = ({ value, isEmpty, onChange }: TypeDropdownProps) => (
  <FlatDropdown
    id="fde-type-button"
    hasMultiControl={value.value === "imagery"}
    icon={value.icon}
    text={value.text}
  >
    {types.map((type) => (
      <TypeOption
        key={type.value}
        description={isEmpty && type === value ? type.placeholder : undefined}
        icon={type.icon}
        onClick={() => onChange(type)}
        selected={value.value}
        text={type.text}
        value={type.value}
      />
    ))}
  </FlatDropdown>
);
