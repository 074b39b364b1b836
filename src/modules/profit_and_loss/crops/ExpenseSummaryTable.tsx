/*
 * Lists a crop's expenses by category with a total below them. Each category and the total are
 * brought into the same four-part shape and passed through describeFigures, which gets the
 * commodity and whether the view is a phone, so rows and footer are formatted alike.
 */
import type { CommodityFragment, ProfitAndLossCropFragment } from "@/collection/graphql/generated";
import { useViewType } from "@/hooks/useViewType";
import { SummaryTable } from "../table/SummaryTable";
import { TextHelpTooltip } from "../table/TextHelpTooltip";
import { describeFigures } from "./describeFigures";

/**
 * CropSummary spreads the expenses into the props, and the commodity is added for describeFigures.
 */
type ExpenseSummaryTableProps = ProfitAndLossCropFragment["expenses"] & {
  commodity: CommodityFragment;
};

/**
 * Looked up by view type. The order and number of headings have to match the values
 * describeFigures returns for that view.
 */
const headers = {
  desktop: ["Cost per acre", "Cost per unit", "total Cost", "% of all Costs"],
  mobile: ["cost", "% of all"],
};

/**
 * Shown as a tooltip on the "operational_costs" row alone.
 */
const workHelp =
  "Activity costs cover operational expenses (fuel, labor, etc). Input costs are automatically calculated based on Product prices and application rates.";

/** What a crop has cost, by category. */
export const ExpenseSummaryTable = ({
  categories,
  commodity,
  costPerAcre,
  costPerUnit,
  costTotal,
}: ExpenseSummaryTableProps) => {
  const viewType = useViewType();
  const isPhone = viewType === "mobile";
  // The total is the whole that the categories are shares of, so its share is fixed at 100.
  const total = { perAcre: costPerAcre, perUnit: costPerUnit, share: 100, total: costTotal };
  return (
    <SummaryTable
      data={categories.map(({ id, name, ...category }) => ({
        id,
        label:
          id === "operational_costs" ? <TextHelpTooltip message={workHelp} text={name} /> : name,
        values: describeFigures(
          {
            perAcre: category.costPerAcre,
            perUnit: category.costPerUnit,
            share: category.costPercentOfTotal,
            total: category.costTotal,
          },
          commodity,
          isPhone,
        ),
      }))}
      footer={{ id: "total", label: "total", values: describeFigures(total, commodity, isPhone) }}
      header={{ label: "category", values: headers[viewType] }}
      title={
        <TextHelpTooltip
          message="Expenses are calculated net of crop share agreements. Production is based on grower yield, not total production."
          text="Expense summary"
        />
      }
    />
  );
};
