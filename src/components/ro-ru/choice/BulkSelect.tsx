import { Button } from "@/components/ro-ru/button";

interface BulkSelectProps {
  areAllSelected: boolean;
  onSelectAll: () => void;
  onDeselectAll: () => void;
}

/** Behind a group's label: selects all of its tags, or none when all are. */
export const BulkSelect = ({ areAllSelected, onSelectAll, onDeselectAll }: BulkSelectProps) => (
  <>
    {" · "}
    <Button
      color="primary"
      link
      onClick={() => (areAllSelected ? onDeselectAll() : onSelectAll())}
      size="mn"
    >
      {areAllSelected ? "Deselect all" : "Select all"}
    </Button>
  </>
);
