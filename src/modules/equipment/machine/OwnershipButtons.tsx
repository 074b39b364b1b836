import { GroupedButtons } from "@/components/ro-ru/button";

interface OwnershipButtonsProps {
  isRented: boolean | null | undefined;
  onChange: (isRented: boolean) => void;
}

const owned = { id: "owned", label: "Owned" };
const rented = { id: "rented", label: "Rented" };

export const OwnershipButtons = ({ isRented, onChange }: OwnershipButtonsProps) => (
  <GroupedButtons
    options={[owned, rented]}
    onClick={({ id }) => onChange(id === rented.id)}
    // In line with the input beside them: the margin is for a second row, which two never need.
    style={{ margin: "-0.25rem 0" }}
    selected={typeof isRented === "boolean" ? (isRented ? rented : owned) : null}
  />
);
