/*
 * Lists the activities that used one product, as table rows or as cards. The raw inputs first pass
 * through getAppliedProducts, which gives each one an amount per acre and a total, and the
 * columns, the cards and the count in the heading read that result. Pressing a row opens the
 * activity that the input belongs to.
 */
import type { DetailedProductPurchaseSummaryFragment } from "@/collection/graphql/generated";
import { ProductApplyUnit } from "@/components/product";
import { DataTable } from "@/components/ro-ru/table";
import { addressOf } from "@/lib/addressOf";
import { formatCount, formatDate, formatDose, formatWhole } from "@/lib/format";
import { History } from "@/lib/history";
import { ProductActivityCard } from "../cards/ProductActivityCard";
import { TableHeading } from "../TableHeading";
import { type AppliedProduct, getAppliedProducts } from "./getAppliedProducts";

interface ProductActivitiesDetailTableProps {
  activityInputs: DetailedProductPurchaseSummaryFragment["activityInputs"];
}

/**
 * Shows the amount in the form in which it was entered, so the derived figure never stands in the
 * Rate column.
 */
const Rate = ({ applied }: { applied: AppliedProduct }) => {
  const { amountPerAcre, amountTotal, input } = applied;
  // An input of 2 with PER_ACRE on 40 acres shows 2 per acre here and 80 under Total. With another
  // rate, an input of 80 shows 80 in both columns, without "per acre".
  return input.amountRate === "PER_ACRE" ? (
    <ProductApplyUnit amount={formatDose(amountPerAcre)} per="acre" source={input} />
  ) : (
    <ProductApplyUnit amount={formatDose(amountTotal)} source={input} />
  );
};

/** The year's work that took one product. */
export const ProductActivitiesDetailTable = ({
  activityInputs,
}: ProductActivitiesDetailTableProps) => {
  const applied = getAppliedProducts(activityInputs);
  return (
    <section>
      <TableHeading subtitle={formatCount(applied.length, "activity")} title="Activities" />
      <DataTable
        columns={[
          { heading: "Date", draw: ({ input }) => formatDate(input.activity.date), isMain: true },
          {
            heading: "Type",
            // An activity may have no type, and the cell then still gets a text.
            draw: ({ input }) => input.activity.type?.name ?? "Unknown",
            isText: true,
          },
          { heading: "Field", draw: ({ input }) => input.activity.field.name, isText: true },
          {
            heading: "Area",
            // This is the acreage of the activity, while totals are worked out from the acreage of
            // the input. Where the two differ, area times rate doesn't give the total.
            draw: ({ input }) => `${formatWhole(input.activity.acreage ?? 0)} ac`,
          },
          { heading: "Rate", draw: (each) => <Rate applied={each} /> },
          {
            heading: "Total",
            draw: ({ amountTotal, input }) => (
              <ProductApplyUnit amount={formatDose(amountTotal)} source={input} />
            ),
          },
        ]}
        drawCard={(each) => <ProductActivityCard applied={each} />}
        emptyText="No activities for this product in the selected year."
        getKey={({ input }) => input.id}
        isCompact
        onRowClick={({ input }) =>
          History.navigate(addressOf.activity(input.activity.id), { trigger: true })
        }
        values={applied}
      />
    </section>
  );
};
