/*
 * Edits one pair of commodity and yield, and keeps no state of its own. A change in either input
 * is reported as a whole new row, copied from the current one with a single key replaced, so the
 * parent can swap it in without merging. The wrong marks come from the parent too, asked for by
 * key.
 */
import { useCommodities } from "@/collection/graphql/commodities";
import { CommodityChooser } from "@/components/commodity";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { MicroLabel } from "@/components/ro-ru/form";
import { CloseX } from "@/components/ro-ru/icon";
import { BasicInput, NumericInput } from "@/components/ro-ru/input";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { CommodityYieldUnit } from "@/components/units";
import type { YieldRow } from "./fieldFormValues";

interface ProductionHistoryRowProps {
  /**
   * Never changed in place; both handlers spread it into a new object, so the other value survives
   * the edit.
   */
  row: YieldRow;
  /** The commodities that have a row already, and can't be chosen again. */
  usedIds: number[];
  isWrong: (key: keyof YieldRow) => boolean;
  onChange: (row: YieldRow) => void;
  onRemove: () => void;
}

const styles = kitStyleSheet.create({
  row: { alignItems: "center", display: "flex", gap: Spacing.small },
  commodity: { flex: 1, minWidth: 0 },
  amount: { flex: 1, minWidth: 0 },
});

export const ProductionHistoryRow = ({
  row,
  usedIds,
  isWrong,
  onChange,
  onRemove,
}: ProductionHistoryRowProps) => {
  const { getCommodityById } = useCommodities();
  const { commodityId, yieldPerAcre } = row;
  // Used twice below. For the input, false is turned into undefined, so that React leaves
  // aria-invalid out instead of writing "false".
  const hasWrongYield = isWrong("yieldPerAcre");
  const { css } = kitStyleSheet;
  // The sanitizer disables commodities instead of hiding them. As usedIds covers all rows, this
  // row's own commodity is disabled in its list as well.
  return (
    <div className={css(styles.row)}>
      <div className={css(styles.commodity)}>
        <CommodityChooser
          commodityId={commodityId}
          hasError={isWrong("commodityId")}
          onChange={({ id }) => onChange({ ...row, commodityId: id })}
          placeholder="Select commodity"
          sanitizer={(commodity) => ({ ...commodity, isDisabled: usedIds.includes(commodity.id) })}
        />
      </div>
      <div className={css(styles.amount)}>
        <MicroLabel hasError={hasWrongYield} label="APH">
          <NumericInput
            aria-invalid={hasWrongYield || undefined}
            aria-label="APH"
            min={0}
            onChange={({ target }) => onChange({ ...row, yieldPerAcre: target.value })}
            render={BasicInput}
            suffix={<CommodityYieldUnit commodity={getCommodityById(commodityId)} per="acre" />}
            value={yieldPerAcre}
          />
        </MicroLabel>
      </div>
      <CloseX aria-label="Remove APH" color={UIColors.danger} onClick={onRemove} />
    </div>
  );
};
