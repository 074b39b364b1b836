/*
 * Lists one editable row for each entry of the production history and a button that appends an
 * empty one. The parent owns the rows: edits go through the keyed list, which is given the rows
 * and their onChange.
 */
import { useCommodities } from "@/collection/graphql/commodities";
import { Button } from "@/components/ro-ru/button";
import { FormGroup } from "@/components/ro-ru/form";
import { Stack } from "@/components/ro-ru/page";
import { useKeyedList } from "@/hooks";
import type { YieldRow } from "./fieldFormValues";
import { ProductionHistoryRow } from "./ProductionHistoryRow";

interface ProductionHistoryProps {
  rows: YieldRow[];
  isWrong: (position: number, key: keyof YieldRow) => boolean;
  onChange: (rows: YieldRow[]) => void;
}

/** What the field yields by official record, once for each commodity. */
export const ProductionHistory = ({ rows, isWrong, onChange }: ProductionHistoryProps) => {
  const { commodities } = useCommodities();
  const list = useKeyedList(rows, onChange);
  // A row without a commodity yet adds nothing here, since flatMap drops the empty array: rows
  // with the ids 3, none and 7 give [3, 7].
  const usedIds = rows.flatMap(({ commodityId }) => commodityId ?? []);
  // The button is disabled once there are as many rows as commodities, and also while the list of
  // commodities is empty, as 0 >= 0.
  return (
    <FormGroup label="Actual production history (optional)" stretch>
      <Stack space="0.75rem">
        {list.map((row, key, position) => (
          <ProductionHistoryRow
            key={key}
            isWrong={(name) => isWrong(position, name)}
            row={row}
            usedIds={usedIds}
            onChange={(changed) => list.update(key, changed)}
            onRemove={() => list.remove(key)}
          />
        ))}
        <Button
          color="secondary"
          disabled={rows.length >= commodities.length}
          onClick={() => list.append({ yieldPerAcre: "" })}
        >
          {rows.length ? "Add APH for another commodity" : "Add APH"}
        </Button>
      </Stack>
    </FormGroup>
  );
};
