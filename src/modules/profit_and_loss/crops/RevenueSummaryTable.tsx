/*
 * Lists a crop's revenue by category with a total below, and links a category to its records where
 * their place is known. Categories and total take one shape before describeFigures formats them,
 * as in the expense table.
 */
import { upperFirst } from "lodash-es";
import type { ProfitAndLossCropFragment } from "@/collection/graphql/generated";
import { Link } from "@/components/ro-ru/link";
import { useViewType } from "@/hooks/useViewType";
import { addressOf } from "@/lib/addressOf";
import { SummaryTable } from "../table/SummaryTable";
import { describeFigures } from "./describeFigures";

/**
 * What findSource needs to build an address, along with the commodity for the figures. The
 * component gathers these as its remaining props.
 */
type Crop = Pick<ProfitAndLossCropFragment, "commodity" | "cropYear" | "marketedCrop">;
type RevenueSummaryTableProps = ProfitAndLossCropFragment["revenue"] & Crop;

/**
 * As with the expenses, these must stay in step with the values describeFigures returns for each
 * view.
 */
const headers = {
  desktop: ["Revenue per acre", "Revenue per unit", "total revenue", "% of all revenue"],
  mobile: ["revenue", "% of all"],
};

/** Where the records behind a category are kept. */
const findSource = (category: string, { cropYear, marketedCrop }: Crop) => {
  // The two fixed addresses do not depend on the crop. A category not named here has no source and
  // stays plain text.
  if (category === "other_revenue") return "/#other_revenue";
  if (category === "land_revenue") return "/#land_costs";
  if (category !== "crop_sales") return undefined;
  // Sales without a marketed crop lead to the marketing page of the year, such as
  // "#marketing/2024"; with one, they lead to that crop's contracts.
  if (!marketedCrop) return `#marketing/${cropYear}`;
  return addressOf.marketedCropContracts(cropYear, marketedCrop.id);
};

/** What a crop has earned, by category. */
export const RevenueSummaryTable = ({
  categories,
  revenuePerAcre,
  revenuePerUnit,
  revenueTotal,
  ...crop
}: RevenueSummaryTableProps) => {
  const viewType = useViewType();
  const isPhone = viewType === "mobile";
  // The share is set to 100 because the footer stands for the whole.
  const total = {
    perAcre: revenuePerAcre,
    perUnit: revenuePerUnit,
    share: 100,
    total: revenueTotal,
  };
  return (
    <SummaryTable
      data={categories.map(({ id, name, ...category }) => {
        // Undefined for a category without a source, whose name is then shown as it came, while a
        // linked name gets a capital first letter.
        const source = findSource(id, crop);
        return {
          id,
          label: source ? <Link href={source}>{upperFirst(name)}</Link> : name,
          values: describeFigures(
            {
              perAcre: category.revenuePerAcre,
              perUnit: category.revenuePerUnit,
              share: category.revenuePercentOfTotal,
              total: category.revenueTotal,
            },
            crop.commodity,
            isPhone,
          ),
        };
      })}
      footer={{
        id: "total",
        label: "total",
        values: describeFigures(total, crop.commodity, isPhone),
      }}
      header={{ label: "category", values: headers[viewType] }}
      title="Revenue summary"
    />
  );
};
