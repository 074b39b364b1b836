/*
 * Shows one row per field crop in a sortable table, where a yield can be corrected in place and an
 * unpriced crop can be put into a marketing plan. The chosen header and direction live in state;
 * the rows are sorted from them and turned into cells when the table asks for their values. The
 * header texts double as sort keys, so they have to agree with the ones in getSortedFieldCrops.
 * Saving a yield goes from InlineEditInput to editCropYield, while organizing opens a modal for
 * the field held in state.
 */
import { upperFirst } from "lodash-es";
import { useMemo, useState } from "react";
import type { CommodityFragment, ProfitAndLossFieldFragment } from "@/collection/graphql/generated";
import { editCropYield } from "@/collection/graphql/profit_and_loss";
import { useUnits } from "@/collection/graphql/units";
import { Button } from "@/components/ro-ru/button";
import { Link } from "@/components/ro-ru/link";
import { loadModal } from "@/components/ro-ru/modal";
import { usePermissions } from "@/hooks";
import { useViewType } from "@/hooks/useViewType";
import { addressOf } from "@/lib/addressOf";
import { formatDecimals } from "@/lib/format";
import { dollarFormat } from "@/lib/marketing-format";
import { getFinanceNotation } from "../table/money";
import { SummaryTable } from "../table/SummaryTable";
import { InlineEditInput } from "./InlineEditInput";
import { getSortedFieldCrops } from "./sortFieldCrops";

const OrganizeCropModal = loadModal(
  async () => (await import("./OrganizeCropModal")).OrganizeCropModal,
);

interface FieldsSummaryTableProps {
  commodity: CommodityFragment;
  cropYear: number;
  fieldCrops: readonly ProfitAndLossFieldFragment[];
  /** Without a marketing plan nobody knows what the crops bring. */
  hasMarketedCrop: boolean;
}

/**
 * Each list must keep the order of the cells that describe returns for that view. The texts are
 * also looked up as sort keys: one that getSortedFieldCrops doesn't know sorts by field name, as
 * "field" does.
 */
const headers = {
  desktop: ["crop area", "total yield", "grower yield", "cost", "revenue", "profit / loss"],
  mobile: ["grower yield", "p / l"],
};

/** What a crop has cost and earned on each of its fields. */
export const FieldsSummaryTable = ({
  commodity,
  cropYear,
  fieldCrops,
  hasMarketedCrop,
}: FieldsSummaryTableProps) => {
  const viewType = useViewType();
  const { canWrite } = usePermissions();
  const yieldUnits = useUnits().getEnumKeyValues("CropYieldUnit");
  const [order, setOrder] = useState({ header: "field", isAscending: true });
  // The modal is open as long as a field is held here; setting undefined closes it.
  const [fieldToOrganize, setFieldToOrganize] = useState<{ id: number; name: string }>();

  const shown = useMemo(() => {
    const sorted = getSortedFieldCrops(fieldCrops, order.header);
    // Reversing works in place, which is fine because sortBy has returned a new array; the
    // fieldCrops prop keeps its order.
    return order.isAscending ? sorted : sorted.reverse();
  }, [fieldCrops, order]);
  // Another header starts ascending, the same one again flips the direction: from "field", a click
  // on "cost" sorts ascending and a second click descending.
  const sort = (header: string) =>
    setOrder({ header, isAscending: header !== order.header || !order.isAscending });

  // Null and 0 pass through unformatted, so the table receives the bare value instead of a text
  // with a unit.
  const ofAcre = (amount: number | null) => amount && `${dollarFormat(amount)} / ac`;
  const describe = (crop: ProfitAndLossFieldFragment) => {
    // A crop without a known unit of its own is labelled with the commodity's default unit.
    const unit = yieldUnits[crop.yieldUnit ?? ""] ?? commodity.defaultYieldUnit.toLowerCase();
    const growerYield =
      crop.growerYieldPerAcre && `${formatDecimals(crop.growerYieldPerAcre, 2, 2)} ${unit} / ac`;
    const profit = crop.profitPerAcre && `${getFinanceNotation(crop.profitPerAcre)} / ac`;
    if (viewType === "mobile") return [growerYield, profit];
    return [
      `${formatDecimals(crop.acreage, 2, 2)} ac`,
      <InlineEditInput
        key="yield"
        isExpected={crop.yieldStoredAmount === null && crop.yieldPerAcre !== null}
        isReadOnly={!canWrite("fields")}
        onSave={(amount, change) => {
          // The amount was typed beside a label that ends in "/ ac", hence the fixed rate. The
          // unit sent is the crop's own, even if the label fell back to the commodity's.
          const { id, yieldUnit } = crop;
          const declared = { id, yield: amount, yieldRate: "PER_ACRE", yieldUnit } as const;
          return editCropYield({ crop: declared }, change);
        }}
        unit={`${unit} / ac`}
        value={crop.yieldPerAcre}
      />,
      growerYield,
      ofAcre(crop.costPerAcre),
      hasMarketedCrop || !canWrite("marketing") ? (
        ofAcre(crop.revenuePerAcre)
      ) : (
        <Button
          key="organize"
          color="primary"
          lightWeight
          link
          onClick={() => setFieldToOrganize(crop.field)}
        >
          Organize crop
        </Button>
      ),
      profit,
    ];
  };

  return (
    <>
      <SummaryTable
        action={
          <Button color="primary" href="#marketing" lightWeight link>
            {viewType === "mobile" ? "Organize crops" : "Organize your crops in Marketing"}
          </Button>
        }
        data={shown.map((crop) => ({
          id: crop.id,
          label: <Link href={addressOf.field(crop.field.id)}>{upperFirst(crop.field.name)}</Link>,
          values: () => describe(crop),
        }))}
        header={{ label: "field", values: headers[viewType] }}
        isAscending={order.isAscending}
        onSort={sort}
        sortCriteria={order.header}
        title="Fields summary"
      />
      {fieldToOrganize && (
        <OrganizeCropModal
          commodityId={commodity.id}
          field={fieldToOrganize}
          onClose={() => setFieldToOrganize(undefined)}
          year={cropYear}
        />
      )}
    </>
  );
};
