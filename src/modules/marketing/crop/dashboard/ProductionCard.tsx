/*
 * Lists the inputs of the crop's plan: acres, yield, irrigation, cost, basis and fields. Apart
 * from the estimated production, which is worked out here as acres times yield, the values are
 * shown as they come. Editing happens elsewhere: the card only calls onEdit from a button in its
 * subtitle.
 */
import type { MarketedCropFragment } from "@/collection/graphql/generated";
import { Button } from "@/components/ro-ru/button";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { CommodityYieldUnit } from "@/components/units";
import { usePermissions } from "@/hooks";
import { number } from "@/lib/marketing-format";
import { DetailCard } from "./DetailCard";
import { DetailedCellRow } from "./DetailedCellRow";
import { PerUnit } from "./Figures";

interface ProductionCardProps {
  /**
   * Decides on the "Estimated basis" row alone; the other rows are drawn for every crop.
   */
  isTraded: boolean;
  marketedCrop: MarketedCropFragment;
  /**
   * Called without a contract or crop, so the caller must already know which crop is meant.
   */
  onEdit: () => void;
}

/**
 * The fields block is no DetailedCellRow, so it repeats that row's font size and line height to
 * line up with the rows above. Names get a tighter line height because they may wrap.
 */
const styles = kitStyleSheet.create({
  fields: { fontSize: Typography.sizes.rg, lineHeight: "2em" },
  names: { margin: `0 0 ${Spacing.xxsmall}`, fontWeight: Typography.weights.bold, lineHeight: 1.5 },
});

/**
 * Gives the names a paragraph of their own under the label, as a list like "North, Creek, Hill"
 * can outgrow the figure's side of a row.
 */
const Fields = ({ names }: { names: string[] }) => {
  // With no names an ordinary row with a dash keeps the label from standing over an empty
  // paragraph.
  if (!names.length) return <DetailedCellRow label="Fields">-</DetailedCellRow>;
  return (
    <div className={kitStyleSheet.css(styles.fields)}>
      Fields
      <p className={kitStyleSheet.css(styles.names)}>{names.join(", ")}</p>
    </div>
  );
};

/** What the plan counts with. */
export const ProductionCard = ({ isTraded, marketedCrop, onEdit }: ProductionCardProps) => {
  // Acres and yield are multiplied below: 500 acres at 180 a piece make an estimated production of
  // 90,000.
  const { acresPlanted, averageYield, commodity, fields, harvestBasis, irrigated } = marketedCrop;
  // Without the marketing permission the subtitle becomes false, which React draws as nothing, so
  // the figures remain readable and only the button goes.
  const { canWrite } = usePermissions();
  return (
    <DetailCard
      subtitle={
        canWrite("marketing") && (
          <Button color="primary" link onClick={onEdit}>
            Edit
          </Button>
        )
      }
      title="Production details"
    >
      <DetailedCellRow label="Acres">
        <strong>{number(acresPlanted)}</strong> ac
      </DetailedCellRow>
      <DetailedCellRow label="Average yield">
        <CommodityYieldUnit
          amount={<strong>{number(averageYield)}</strong>}
          commodity={commodity}
          per="acre"
        />
      </DetailedCellRow>
      <DetailedCellRow label="Estimated production">
        <CommodityYieldUnit
          amount={<strong>{number(acresPlanted * averageYield)}</strong>}
          commodity={commodity}
        />
      </DetailedCellRow>
      <DetailedCellRow label="Irrigated">
        <strong>{irrigated ? "Yes" : "No"}</strong>
      </DetailedCellRow>
      <DetailedCellRow label="Cost of production">
        <PerUnit amount={marketedCrop.productionCostPerUnit} commodity={commodity} />
      </DetailedCellRow>
      {isTraded && (
        <DetailedCellRow label="Estimated basis">
          <PerUnit amount={harvestBasis} commodity={commodity} />
        </DetailedCellRow>
      )}
      <Fields names={fields.map(({ name }) => name)} />
    </DetailCard>
  );
};
